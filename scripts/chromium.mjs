import { existsSync } from 'node:fs';
import path from 'node:path';

/**
 * The names of Chromium's programs. In each folder of PATH, `findChromium` first looks for the headless shell, because
 * the end-to-end tests run faster in it.
 */
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** Playwright's options for a page that is displayed as on a phone. */
export const PHONE_OPTIONS = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
};

/** Returns the path in the variable CHROMIUM, or else the first Chromium on PATH. Ends the process if there is none. */
export function findChromium() {
  const onPath = process.env.PATH.split(path.delimiter).flatMap((folder) =>
    NAMES.map((name) => path.join(folder, name)),
  );
  const found = (process.env.CHROMIUM ? [process.env.CHROMIUM] : onPath).find(existsSync);
  if (found) return found;
  console.error(
    'No Chromium found. Install it (Debian: apt-get install chromium-headless-shell), or set CHROMIUM to its path.',
  );
  process.exit(1);
}
