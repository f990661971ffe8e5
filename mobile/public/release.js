// After a release, pages of the earlier release request scripts that no longer exist. This script reloads such a page,
// so that it loads the new scripts.

const KEY = 'reloadedRelease';

/**
 * True if the script no longer exists. Checks the content type, too, because some hosts respond to unknown URLs with an
 * HTML page.
 */
async function isGone(url) {
  const { ok, headers } = await fetch(url, { method: 'HEAD', cache: 'no-store' });
  return !ok || !headers.get('content-type')?.includes('javascript');
}

/**
 * Reloads the page, but only once for each release: if the new page lacks a script, too, another reload won't help.
 * Returns false if it doesn't reload the page.
 */
function reloadOnce() {
  const release = document.querySelector('script[defer]').src;
  try {
    if (sessionStorage.getItem(KEY) === release) return false;
    sessionStorage.setItem(KEY, release);
  } catch {
    return false;
  }
  location.reload();
  return true;
}

/**
 * Shows a message and a button on the splash screen. Does nothing after the app has started, because then the app's own
 * pages report the error.
 */
function offerReload() {
  const splash = document.querySelector('#splash:empty');
  if (!splash) return;
  const notice = document.createElement('div');
  const button = document.createElement('button');
  button.textContent = 'Try again';
  button.addEventListener('click', () => location.reload());
  notice.append('The app could not be loaded.', button);
  splash.append(notice);
}

addEventListener(
  'error',
  async ({ target }) => {
    if (!(target instanceof HTMLScriptElement)) return;
    const isFromEarlierRelease = await isGone(target.src).catch(() => false);
    if (!isFromEarlierRelease || !reloadOnce()) offerReload();
  },
  true,
);
