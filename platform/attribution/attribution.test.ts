import { phone } from '../testing/phone';
import { attribution, type OpenedLink } from './attribution';

test('the link that started the app arrives once, later ones until the subscription ends', async () => {
  phone.initialLink = 'app://open?$deeplink_path=menu&utm_source=mail';
  const opened: OpenedLink[] = [];
  const subscribe = () => attribution.subscribe({ onStart: () => undefined, onOpen: (link) => opened.push(link) });

  subscribe()();
  const release = subscribe();
  await new Promise((resolve) => setTimeout(resolve));
  phone.openLink('app://deals');
  release();
  phone.openLink('app://late');

  expect(opened.map((link) => link.params)).toEqual([
    { $deeplink_path: 'menu', utm_source: 'mail', '+clicked_branch_link': true, '~referring_link': phone.initialLink },
    { '+clicked_branch_link': false, '+non_branch_link': 'app://deals' },
  ]);
});
