import { expect, type Locator, type Page } from '@playwright/test';
import { openApp, signIn, tab } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

benchmark.use({ permissions: ['camera'] });
benchmark.beforeEach(() => benchmark.skip(benchmark.info().project.name !== 'ZAQ', 'Only ZAQ has points.'));

/** Pretends to be React's developer tools, to which React reports its commits even in a release build. */
const countCommits = (page: Page) =>
  page.addInitScript(() => {
    const tools = {
      commits: 0,
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberRoot: () => tools.commits++,
      onCommitFiberUnmount: () => undefined,
    };
    Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: tools });
  });

const commitsOf = (page: Page) =>
  page.evaluate((): number => Reflect.get(window, '__REACT_DEVTOOLS_GLOBAL_HOOK__').commits);

/** Waits until React stops committing, and resolves with the number of commits so far. */
async function commitsAtRest(page: Page): Promise<number> {
  let seen = -1;
  async function isAtRest() {
    const before = seen;
    seen = await commitsOf(page);
    return seen === before;
  }
  await expect.poll(isAtRest, { intervals: [3000], timeout: 30_000 }).toBe(true);
  return seen;
}

/** Scrolls one step in each frame, and counts the frames that showed nothing in the list's middle. */
const scrollThrough = (list: Locator, step: number) =>
  list.evaluate(async (element, step) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const hasContentAt = (offset: number) => {
      const found = document.elementFromPoint(x + width / 2, y + height / 2 + offset);
      return !!found?.textContent && found.clientHeight < height;
    };
    let blankFrames = 0;
    while (element.scrollTop + element.clientHeight < element.scrollHeight - 1) {
      element.scrollTop += step;
      await new Promise(requestAnimationFrame);
      // One of the two places can be in the gap between two cards.
      if (!hasContentAt(0) && !hasContentAt(30)) blankFrames++;
    }
    return blankFrames;
  }, step);

benchmark('the points home', async ({ page, timePress }) => {
  const decoderLoads: string[] = [];
  page.on('request', (request) => request.url().includes('.wasm') && decoderLoads.push(request.url()));
  await countCommits(page);
  await openApp(page);
  await signIn(page);

  await timePress('open the points home', tab(page, 'rewards'), 'pointsBalance');
  await expect(page.getByTestId('viewall')).toBeAttached();
  const commitsBefore = await commitsAtRest(page);
  expect(commitsBefore).toBeGreaterThan(0);
  await scrollThrough(page.getByTestId('pointsHome'), 40);
  expect((await commitsOf(page)) - commitsBefore, 'commits while the points home scrolls').toBe(0);

  const redeem = page.getByRole('button', { name: 'Redeem, Free Skillet Mac' });
  await timePress('buy a certificate', redeem, 'You redeemed 400 points.');
  await page.keyboard.press('Escape');

  expect(decoderLoads).toEqual([]);
  await timePress('open the scanner', page.getByRole('button', { name: 'Missing Points?' }), /^Manually enter/i);
});

benchmark('a points history of 500', async ({ page, sandbox, timePress }) => {
  for (let entry = 1; entry <= 500; entry++) sandbox.points.change('ZAQ', 'alex@example.com', { balance: entry });
  await openApp(page);
  await signIn(page);
  await tab(page, 'rewards').click();

  const link = page.getByRole('button', { name: 'View Points History' });
  await timePress('open a points history of 500', link, 'Adjustment');
  expect(await scrollThrough(page.getByTestId('pointsHistory'), 120), 'blank frames').toBe(0);
});
