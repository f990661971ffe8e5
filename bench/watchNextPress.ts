/** A string is a test id, a label or a whole text. A regular expression matches only texts. */
export type ElementQuery = string | RegExp | { css: string };

/** Measures the time until `result` can be pressed. Runs in the page, because Playwright would check too rarely. */
export function watchNextPress(result: ElementQuery) {
  const now = () => performance.timeOrigin + performance.now();

  // `requestAnimationFrame` runs before the paint. The high priority keeps the app's timers out of the measured time.
  const nextPaint = () =>
    new Promise<void>((resolve) =>
      requestAnimationFrame(() => scheduler.postTask(resolve, { priority: 'user-blocking' })),
    );

  const nextPress = () =>
    new Promise<Event>((resolve) => {
      addEventListener('pointerup', resolve, { capture: true, signal });
      // Presses in the card form's iframe cause no `pointerup` in this page, but the form sends messages.
      addEventListener('message', (event) => event.source !== window && resolve(event), { capture: true, signal });
    });

  function* candidates() {
    if (typeof result === 'object' && 'css' in result) return yield* document.querySelectorAll(result.css);
    if (typeof result === 'string') {
      const name = CSS.escape(result);
      yield* document.querySelectorAll(`[data-testid="${name}"], [aria-label="${name}"]`);
      // Visiting all text nodes after each paint would slow down the app.
      if (!document.body.textContent.includes(result)) return;
    }
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { nodeValue, parentElement } = texts.currentNode;
      const isMatch = typeof result === 'string' ? nodeValue === result : result.test(nodeValue ?? '');
      if (isMatch && parentElement) yield parentElement;
    }
  }

  function canBeTouched(element: Element) {
    if (element.closest('[aria-hidden=true], [aria-disabled=true], :disabled')) return false;
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  }

  const name = result instanceof RegExp ? result : JSON.stringify(result);
  const isUsable = () => [...candidates()].some(canBeTouched);
  if (isUsable()) throw new Error(`${name} is there before the press, so it cannot show the press's result`);

  const listening = new AbortController();
  const { signal } = listening;

  async function measure() {
    const pressedAt = performance.timeOrigin + (await nextPress()).timeStamp;
    listening.abort();
    await nextPaint();
    const paintedAt = now();
    while (!isUsable()) {
      if (now() - pressedAt > 20_000) throw new Error(`${name} never became usable`);
      await nextPaint();
    }
    return { pressedAt, paintedAt, usableAt: now() };
  }
  // Return the promise in an object. Otherwise, `evaluateHandle` would wait for the press, which only follows later.
  return { moments: measure() };
}
