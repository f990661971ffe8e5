/** What loads each picture that waits out of sight, by its element. Once there is no such list, none has to wait. */
let waiting: Map<Element, () => void> | undefined = new Map();
let observer: IntersectionObserver | undefined;

export const mustPicturesWait = () => waiting !== undefined;

/** Loads the picture as soon as it can be seen, or when no picture has to wait any more. Gives the way to forget it. */
export function loadOnceSeen(element: Element, load: () => void): () => void {
  if (!waiting) {
    load();
    return () => {};
  }
  observer ??= new IntersectionObserver((entries) => {
    for (const { isIntersecting, target } of entries) if (isIntersecting) waiting?.get(target)?.();
  });
  waiting.set(element, load);
  observer.observe(element);
  return () => {
    waiting?.delete(element);
    observer?.unobserve(element);
  };
}

/** In a browser, pictures out of sight leave a slow line to the app's own files until this is called. */
export function loadAllPictures(): void {
  const loads = [...(waiting?.values() ?? [])];
  waiting = undefined;
  observer?.disconnect();
  for (const load of loads) load();
}
