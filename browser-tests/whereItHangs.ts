import type { BrowserContext, CDPSession, Page } from '@playwright/test';

const PATIENCE_MS = 20_000;

async function followScripts(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Debugger.enable');
  return session;
}

/** The innermost functions that the page is in. Nothing if the browser itself is stuck. */
function placeInScripts(session: CDPSession): Promise<string | undefined> {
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

/**
 * Gives a check that fails when a page no longer answers, and says where its scripts are. Otherwise such a page would only
 * run into the test's time limit. The browser can tell only if it has followed the scripts from the start.
 */
export function watchForHangs(context: BrowserContext): (page: Page) => Promise<void> {
  const sessions = new WeakMap<Page, Promise<CDPSession>>();
  context.on('page', (page) => {
    const session = followScripts(page);
    // A page may close at once.
    session.catch(() => undefined);
    sessions.set(page, session);
  });

  return async (page) => {
    const answer = page.evaluate(() => true);
    const silence = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS, false));
    if (await Promise.race([answer, silence])) return;
    answer.catch(() => undefined);
    const session = await sessions.get(page);
    const place = (session && (await placeInScripts(session))) ?? 'the browser itself';
    throw new Error(`The page has hung for ${PATIENCE_MS / 1000} s in\n  ${place}`);
  };
}
