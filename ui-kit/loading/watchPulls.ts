type Point = { clientX: number; clientY: number };

/** In pixels. Only a longer movement down is a pull. */
const SLIP = 10;

/** Watches how far the customer pulls down an element scrolled to its top. Returns a function that stops this. */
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

  // After a pull with the mouse, the click would press the row under the pointer.
  function swallowClick(event: MouseEvent) {
    if (hasPulled && event.detail > 0) event.stopPropagation();
  }

  // Turn off the browser's own pull-to-refresh, which would reload the page.
  scroller.style.overscrollBehaviorY = 'contain';
  // Listen to touches, because browsers cancel pointer events when the finger begins to scroll.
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
