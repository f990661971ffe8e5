import { links } from '@corvane/platform';
import { phone } from '../testing/phone';

test.each(['javascript:alert(1)', ' Java\tScript:alert(1)', 'data:text/html,x'])('%j is never opened', async (url) => {
  await expect(links.open(url)).rejects.toThrow();
  expect(phone.openedUrls).toEqual([]);
});

test('the phone app gets only digits', async () => {
  await links.dial('+1 (312) 555-0142;#');
  expect(phone.openedUrls).toEqual(['tel:+13125550142']);
});

test('Android opens URLs of the link hosts in a named browser, and lets the system choose for all others', async () => {
  for (const url of ['https://mervos.corvane.example/promos', 'https://mervos.corvane.example.com'])
    await links.open(url);
  expect(phone.openedUrls).toEqual([
    'browser https://mervos.corvane.example/promos',
    'https://mervos.corvane.example.com',
  ]);
});
