/** What shows that a press has worked: a test id, a label or a whole text, a pattern for texts, or a CSS selector. */
export type PressResult = string | RegExp | { css: string };

/**
 * Runs in the page, and gives moments as milliseconds since 1970.
 * It looks at each frame, which a locator does too seldom and too slowly.
 */
export function watchNextPress(result: PressResult) {
  const now = () => performance.timeOrigin + performance.now();

  // A task that is posted during a frame runs after its paint, and with this priority ahead of the app's timers.
  const nextPaint = () =>
    new Promise<void>((resolve) =>
      requestAnimationFrame(() => scheduler.postTask(resolve, { priority: 'user-blocking' })),
    );

  // The app hears of a press in the gateway's card form only through the message of that frame.
  const nextPress = () =>
    new Promise<Event>((resolve) => {
      addEventListener('pointerup', resolve, { capture: true, signal });
      addEventListener('message', (event) => event.source !== window && resolve(event), { capture: true, signal });
    });

  function* candidates() {
    if (typeof result === 'object' && 'css' in result) return yield* document.querySelectorAll(result.css);
    if (typeof result === 'string') {
      const name = CSS.escape(result);
      yield* document.querySelectorAll(`[data-testid="${name}"], [aria-label="${name}"]`);
      // Walking through the texts in each frame would slow down what is measured.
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
  return { moments: measure() };
}
