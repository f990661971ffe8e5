/**
 * The pictures that wait until they are visible, with the functions that load them. `loadDeferredPictures` sets this to
 * `undefined`. From then on, pictures load at once.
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
 * In browsers, loads the pictures outside the visible area. Until this call, they wait, so that the app's own files
 * load first.
 */
export function loadDeferredPictures(): void {
  const loads = [...(waiting?.values() ?? [])];
  waiting = undefined;
  observer?.disconnect();
  for (const load of loads) load();
}
