type Point = { clientX: number; clientY: number };

/** A finger or a mouse may slip this far during a press. */
const SLIP = 10;

/** Reports how far a finger or the mouse has pulled a browser's scrolling element down from its top. */
export function watchPulls(
  scroller: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
): () => void {
  const watch = new AbortController();
  const { signal } = watch;
  let start: Point | undefined;
  let distance = 0;
  let hasPulled = false;

  function begin(point?: Point) {
    start = scroller.scrollTop <= 0 ? point : undefined;
    distance = 0;
    hasPulled = false;
  }

  function move(point?: Point) {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const across = Math.abs(point.clientX - start.clientX);
    hasPulled ||= down > Math.max(SLIP, across);
    if (hasPulled) {
      distance = scroller.scrollTop <= 0 ? Math.max(down, 0) : 0;
      getSelection()?.removeAllRanges();
      onPull(distance);
    } else if (across > SLIP || down < -SLIP) {
      start = undefined;
    }
  }

  function end(pulled: number) {
    if (start && hasPulled) onRelease(pulled);
    start = undefined;
  }

  // A mouse that pulls by a row and lets go over it would also press it.
  function swallowClick(event: MouseEvent) {
    if (hasPulled && event.detail > 0) event.stopPropagation();
  }

  // This keeps a phone's browser from reloading the page on the same gesture.
  scroller.style.overscrollBehaviorY = 'contain';
  // Pointer events would not do, because the browser cancels them as soon as a finger starts to pan.
  scroller.addEventListener('touchstart', (event) => begin(event.touches[0]), { signal, passive: true });
  scroller.addEventListener('touchmove', (event) => move(event.touches[0]), { signal, passive: true });
  scroller.addEventListener('touchend', () => end(distance), { signal });
  scroller.addEventListener('touchcancel', () => end(0), { signal });
  scroller.addEventListener('mousedown', (event) => begin(event.button === 0 ? event : undefined), { signal });
  scroller.addEventListener('click', swallowClick, { signal, capture: true });
  addEventListener('mousemove', move, { signal });
  addEventListener('mouseup', () => end(distance), { signal });
  return () => watch.abort();
}
