/**
 * The pictures that aren't loaded yet, each with the function that loads it. `undefined` after `loadDeferredPictures`,
 * because pictures then load at once.
 */
let waiting: Map<Element, () => void> | undefined = new Map();
let observer: IntersectionObserver | undefined;

/** True until `loadDeferredPictures` is called. Until then, only visible pictures load. */
export const arePicturesDeferred = () => waiting !== undefined;

/**
 * Loads a picture when it becomes visible, or when `loadDeferredPictures` is called. Returns a function that cancels
 * the wait.
 */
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

/**
 * Browsers only: lets all remote pictures load. Before this call, pictures outside the visible area wait, so that a
 * slow connection loads the app's own files first.
 */
export function loadDeferredPictures(): void {
  const loads = [...(waiting?.values() ?? [])];
  waiting = undefined;
  observer?.disconnect();
  for (const load of loads) load();
}
