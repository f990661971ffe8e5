import { brand } from '../../browser-tests/checkoutSteps';
import { cruiserBurger, lastVisible, openBurgerCategory, tileTitle } from '../../browser-tests/nobixSteps';
import { benchmark } from '../benchmark';

benchmark("Nobix's product pages", async ({ page, timePress }) => {
  if (brand() !== 'Nobix') return;
  const next = lastVisible(page.getByRole('button', { name: /Next/ }));
  await openBurgerCategory(page);

  await timePress('open a product page', cruiserBurger(page), 'PDP comboText');
  await timePress('make it a combo', page.getByTestId('PDP comboText'), 'selected - medium');
  await timePress('open the step for the side', next, 'title - Onion Hoops');
  await timePress('choose a side', tileTitle(page, 'Onion Hoops'), 'Onion Hoops, Medium');
  await timePress('open the step for the drink', next, 'title - Zero Cola');
  await tileTitle(page, 'Zero Cola').click();
  await timePress('open the review', next, 'replace-Side');
});
