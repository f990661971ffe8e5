import type { BrowserContext, CDPSession, Page } from '@playwright/test';

const PATIENCE_MS = 20_000;

async function observeScripts(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Debugger.enable');
  return session;
}

/** Resolves with the innermost functions on the stack, or with `undefined` if no script runs. */
function findHangingFunctions(session: CDPSession): Promise<string | undefined> {
  return new Promise((resolve) => {
    setTimeout(resolve, PATIENCE_MS, undefined);
    session.once('Debugger.paused', ({ callFrames }) => {
      const places = callFrames.map(({ functionName, url, location }) => {
        return `${functionName || '(anonymous)'} (${url}:${location.lineNumber + 1}:${(location.columnNumber ?? 0) + 1})`;
      });
      resolve(places.slice(0, 20).join('\n  '));
    });
    void session.send('Debugger.pause').catch(() => undefined);
  });
}

/** Call this before the page opens. The returned function throws if the page hangs. */
export function watchForHangs(context: BrowserContext): (page: Page) => Promise<void> {
  const sessions = new WeakMap<Page, Promise<CDPSession>>();
  context.on('page', (page) => {
    // Observe the scripts from the start, to find out later in which function the page hangs.
    const session = observeScripts(page);
    // The page can close before `observeScripts` has finished.
    session.catch(() => undefined);
    sessions.set(page, session);
  });

  return async (page) => {
    const pageResponse = page.evaluate(() => true);
    const timeout = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS, false));
    if (await Promise.race([pageResponse, timeout])) return;
    pageResponse.catch(() => undefined);
    const session = await sessions.get(page);
    const place = (session && (await findHangingFunctions(session))) ?? 'the browser itself';
    throw new Error(`The page has hung for ${PATIENCE_MS / 1000} s in\n  ${place}`);
  };
}
