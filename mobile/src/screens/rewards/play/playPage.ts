import { originOf, sha256Hex } from '@corvane/platform';
import { onlyOn } from '../../../components/webPage/onlyOn';
import { BuildConfig } from '../../../config/BuildConfig';

export function generatePlayUrl(parameters: Record<string, string | number | boolean | null | undefined> = {}): string {
  const pairs = Object.keys(parameters)
    .sort()
    .flatMap((name) => {
      const value = parameters[name];
      return value == null ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
    });
  return `${encodeURI(BuildConfig.PLAY_FAN_HUB_URL)}?${pairs.join('&')}`;
}

/** The script below detects an outdated cookie by this hash. */
export const getTorchinHashedCookie = (cookieText: string): string =>
  // Don't rely on this hash for security, because the app contains the salt.
  sha256Hex(`${cookieText}${BuildConfig.PLAY_COOKIE_SALT}`);

export const setTorchinCookieScript = (cookieText: string, digest: string): string =>
  onlyOn(
    [originOf(BuildConfig.PLAY_FAN_HUB_URL)],
    // The script reloads the page after setting the cookies, so it must do nothing if they are current.
    `var digest = ${JSON.stringify(digest)};
    function holdsDigest() {
      var cookies = document.cookie.split(';').map(function (cookie) { return cookie.trim(); });
      var first = cookies.filter(function (cookie) { return cookie.indexOf('torchin_hash') === 0; })[0];
      return first === 'torchin_hash=' + digest;
    }
    if (holdsDigest()) return;
    document.cookie = 'torchin_rewards=' + ${JSON.stringify(cookieText)};
    document.cookie = 'torchin_hash=' + digest;
    if (holdsDigest()) location.reload();`,
  );
