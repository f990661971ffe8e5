import { links } from '@corvane/platform';
import { phone } from '../testing/phone';

test.each(['javascript:alert(1)', ' Java\tScript:alert(1)', 'data:text/html,x'])('%j is never opened', async (url) => {
  await expect(links.open(url)).rejects.toThrow();
  expect(phone.openedUrls).toEqual([]);
});

test('the dialler gets digits only', async () => {
  await links.dial('+1 (312) 555-0142;#');
  expect(phone.openedUrls).toEqual(['tel:+13125550142']);
});

test('Android opens a page on the links’ host in a browser by name, and any other as the system likes', async () => {
  for (const url of ['https://mervos.corvane.example/promos', 'https://mervos.corvane.example.com'])
    await links.open(url);
  expect(phone.openedUrls).toEqual([
    'browser https://mervos.corvane.example/promos',
    'https://mervos.corvane.example.com',
  ]);
});
