/** Pictures that wait until they are visible. `undefined` once no picture has to wait. */
let waiting: Map<Element, () => void> | undefined = new Map();
let observer: IntersectionObserver | undefined;

export const arePicturesDeferred = () => waiting !== undefined;

/** Loads a picture once it is visible or `loadDeferredPictures` is called. Returns a function that cancels this. */
export function loadWhenVisible(element: Element, load: () => void): () => void {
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

/** Loads the offscreen pictures, which wait in browsers so that the app's own files load first. */
export function loadDeferredPictures(): void {
  const loads = [...(waiting?.values() ?? [])];
  waiting = undefined;
  observer?.disconnect();
  for (const load of loads) load();
}
