import { createHash } from 'node:crypto';
import { runInNewContext } from 'node:vm';
import { loadAs } from '../../../../../testing/loadAs';
import { readByForeignPage } from '../../../../testing/readByForeignPage';

const { generatePlayUrl, getTorchinHashedCookie, setTorchinCookieScript } = loadAs<typeof import('./playPage')>(
  'ZAQ',
  () => require('./playPage'),
  { PLAY_FAN_HUB_URL: 'https://play.example/hub', PLAY_COOKIE_SALT: 'salt' },
);

test.each([
  [{ store: undefined }, ''],
  [{ store: 0, checkedIn: false, name: 'Main Street' }, 'checkedIn=false&name=Main%20Street&store=0'],
  [{ name: 'A&admin=1#' }, 'name=A%26admin%3D1%23'],
])('the address for %j', (parameters, query) => {
  expect(generatePlayUrl(parameters)).toBe(`https://play.example/hub?${query}`);
});

test('the digest is that of the cookie followed by the salt', () => {
  expect(getTorchinHashedCookie('Zoë')).toBe(createHash('sha256').update('Zoësalt').digest('hex'));
});

describe('the cookie script', () => {
  const text = JSON.stringify({ lastName: `O'Neil "\\` });
  const written = [`torchin_rewards=${text}`, 'torchin_hash=abc'];

  test.each([
    ['sets both cookies and reloads', 'https://play.example', [], true, written, 1],
    ['replaces an old digest', 'https://play.example', ['a=1', 'torchin_hash=old'], true, ['a=1', ...written], 1],
    [
      'leaves a page that holds the digest',
      'https://play.example',
      ['a=1', 'torchin_hash=abc'],
      true,
      ['a=1', 'torchin_hash=abc'],
      0,
    ],
    ['gives another site nothing', 'https://play.example.evil.test', [], true, [], 0],
    ['does not reload a page that refuses cookies', 'https://play.example', [], false, [], 0],
  ])('%s', (_, origin, before: string[], acceptsCookies, after: string[], reloads) => {
    let cookies = before;
    const document = {
      get cookie() {
        return cookies.join('; ');
      },
      set cookie(cookie) {
        if (acceptsCookies) cookies = [...cookies.filter((old) => old.split('=')[0] !== cookie.split('=')[0]), cookie];
      },
    };
    const location = { origin, reload: jest.fn() };

    expect(runInNewContext(setTorchinCookieScript(text, 'abc'), { document, location })).toBe(true);
    expect(cookies).toEqual(after);
    expect(location.reload).toHaveBeenCalledTimes(reloads);
  });

  test('cannot be read by a foreign page', () => {
    expect(readByForeignPage(setTorchinCookieScript(text, 'abc'))).toEqual([]);
  });
});
