import { existsSync } from 'node:fs';
import path from 'node:path';

/** The headless shell comes first, because the end-to-end tests run faster in it. */
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

export const PHONE_OPTIONS = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
};

/** The path in the variable CHROMIUM, or else the first Chromium on PATH. Ends the process if there is none. */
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
