import { getReturnUrl } from '../identity/browserSession';
import { phone } from '../testing/phone';
import { incomingLinks } from './incomingLinks';

test('the redirect from the sign-in page does not count as a deep link', async () => {
  const heard: string[] = [];
  const release = incomingLinks.onLink((url) => heard.push(url));
  phone.initialLink = `${getReturnUrl()}?code=secret`;

  phone.events.link.emit(phone.initialLink);
  phone.events.link.emit('https://links.example/menu');
  release();

  expect(heard).toEqual(['https://links.example/menu']);
  expect(await incomingLinks.initial()).toBeNull();
});
