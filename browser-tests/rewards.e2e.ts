/*
 * Lets a member spend points on a certificate and then claim points for a receipt, which the
 * browser's fake camera shows as a QR code. `videoOfCode` draws the code as a video of one frame,
 * and the launch options write it to a temporary file before the browser starts. The test follows
 * the balance from 1,200 to 350 and 550 points, and counts the requests to see that nothing is
 * bought twice or loaded too early.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect } from '@playwright/test';
import { create } from 'qrcode';
import { test } from './fixtures';
import { expectAccessible } from './screenChecks';
import { openApp, signIn, tab, textInFront } from './steps';

/** Restaurant 2001, June 9, 2026 (the day before the test's date), receipt number 12, total $20.00. */
const RECEIPT = '2001-260609-12-2000';

/** In a format that Chromium can play in place of a camera. */
function videoOfCode(text: string): Buffer {
  const side = 480;
  const dot = 10;
  const { modules } = create(text);
  // Centers the code. One with 21 modules is 210 pixels wide and leaves 135 on each side, which
  // readers need as a quiet zone.
  const margin = (side - modules.size * dot) / 2;
  // In video, brightness goes from 16 for black to 235 for white, so the picture starts out white.
  const brightness = Buffer.alloc(side * side, 235);
  for (let y = 0; y < modules.size * dot; y++) {
    for (let x = 0; x < modules.size * dot; x++) {
      if (modules.get(Math.floor(y / dot), Math.floor(x / dot))) brightness[(margin + y) * side + margin + x] = 16;
    }
  }
  const header = `YUV4MPEG2 W${side} H${side} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  // The two color planes have a quarter of the pixels each, together half a byte per pixel. The
  // value 128 means no color.
  return Buffer.concat([Buffer.from(header), brightness, Buffer.alloc((side * side) / 2, 128)]);
}

test.use({
  expectedInConsole: /status of 400 .*\/claimpoints/,
  permissions: ['camera'],
  launchOptions: [
    async ({ launchOptions }, use) => {
      const folder = mkdtempSync(path.join(tmpdir(), 'receipt-'));
      const video = path.join(folder, 'receipt.y4m');
      writeFileSync(video, videoOfCode(RECEIPT));
      await use({
        ...launchOptions,
        // Even with `permissions`, headless Chromium waits for an answer to the camera prompt, which it can't show.
        args: [
          '--use-fake-ui-for-media-stream',
          '--use-fake-device-for-media-stream',
          `--use-file-for-fake-video-capture=${video}`,
        ],
      });
      // Runs when the worker is done, so the file exists for as long as the browser can read from
      // it.
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
});

test.beforeEach(() => test.skip(test.info().project.name !== 'ZAQ', 'Only ZAQ has points.'));

test('a member buys a certificate with a double tap, then scans a receipt', async ({ page, sandbox }) => {
  const requested: URL[] = [];
  page.on('request', (request) => requested.push(new URL(request.url())));
  // Filters anew at each call, so it covers the requests up to that moment.
  const decoderLoads = () => requested.filter(({ href }) => href.includes('.wasm'));

  await openApp(page);
  await signIn(page);
  await tab(page, 'rewards').click();
  await expect(page.getByTestId('pointsBalance')).toHaveText('1,200');
  await expectAccessible(page);

  const redeem = page.getByRole('button', { name: 'Redeem, Free Pretzel Bats' });
  await expect(redeem).toBeAttached();
  await page.getByTestId('sectionBar').getByRole('button', { name: 'Redeem Points' }).click();
  await expect(redeem).toBeInViewport();
  // While the answer is held, the second tap comes in the middle of the first purchase. Otherwise
  // the purchase could be over by then.
  sandbox.faults.add('POST /customer/account/rewards/free-pretzel-bats', { isHeld: true });
  await redeem.dblclick();
  sandbox.faults.release();
  await expect(textInFront(page, 'You redeemed 850 points.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('pointsBalance')).toHaveText('350');
  expect(sandbox.requests('POST /customer/account/rewards/free-pretzel-bats')).toHaveLength(1);
  // The decoder is loaded only when the scanner opens, not with the rewards page.
  expect(decoderLoads()).toEqual([]);

  await page.getByRole('button', { name: 'Missing Points?' }).click();
  await expect(page.getByRole('heading', { name: 'Earned 200 points' })).toBeVisible();
  expect(sandbox.requests('POST /customer/activities/claimpoints')).toMatchObject([{ body: { receiptCode: RECEIPT } }]);
  // One load, and from the app's own origin rather than from another host.
  expect(decoderLoads().map(({ origin }) => origin)).toEqual([new URL(page.url()).origin]);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('pointsBalance')).toHaveText('550');

  // The camera still shows the same receipt, so this claim is refused with the status 400 that
  // `expectedInConsole` allows.
  await page.getByRole('button', { name: 'Missing Points?' }).click();
  await expect(textInFront(page, 'This receipt has already been claimed.')).toBeVisible();
  await page.getByRole('button', { name: 'Enter manually' }).click();
  await expect(page.getByRole('heading', { name: 'Enter claim number' })).toBeVisible();
});
