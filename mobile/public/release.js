// After a release, a page from before it asks for scripts that are gone. Loaded anew, it names the present ones.

const KEY = 'reloadedRelease';

/** A host may answer for a file that it lacks with a page of its own. */
async function isGone(address) {
  const { ok, headers } = await fetch(address, { method: 'HEAD', cache: 'no-store' });
  return !ok || !headers.get('content-type')?.includes('javascript');
}

/** Once for each release: if the new page asks for a missing script too, another reload would not help. */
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

/** Before the app has started, nothing else could tell the customer. Later, its own pages do. */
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
