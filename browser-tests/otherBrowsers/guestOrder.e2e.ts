import { expect } from '@playwright/test';
import { TOTALS } from '../checkoutSteps';
import { burgerOf } from '../steps';
import { testInOtherBrowsers } from './fixtures';
import type { Visitor } from './Visitor';

const ENTER = '\uE007';
const CARD_FORM = '[data-testid=hostedForm] iframe';

testInOtherBrowsers('a guest orders for the first time', async ({ visitor, appUrl, sandbox }, { project }) => {
  const brand = project.name as keyof typeof TOTALS;
  await visitor.open(`${sandbox.url}/pages/${brand.toLowerCase()}/faq`);
  await visitor.open(appUrl);
  await visitor.press('button', /^Accept All$/);
  if (brand === 'Nobix') await visitor.press('[data-testid="HomeOnboarding - Close Button"]');

  await pickRestaurant(visitor);
  await openBurger(visitor, brand);
  // Back must open the dish's category, not the page that was open before the app.
  await visitor.goBack();
  await visitor.press('button', new RegExp(burgerOf(brand).name));
  await visitor.press('button', /^Add to Bag/);
  await visitor.press('[role=tab]', /^bag/);
  await visitor.press('[data-testid=CheckoutButton]');
  await fillInDetails(visitor);
  await payWithCard(visitor, brand);

  await visitor.see('[role=heading]', /Today at/);
  expect(await visitor.run(findMissingFaces), 'font faces that the browser replaces by another font').toEqual([]);
  expect(sandbox.requests('POST /order/submit')).toMatchObject([
    { status: 200, body: { payments: [{ details: { amount: TOTALS[brand] } }] } },
  ]);
});

/** Runs in the page. Finds font faces, such as Barlow-Bold, that the browser replaces by another font. */
function findMissingFaces() {
  const text = document.body.appendChild(document.createElement('span'));
  text.textContent = 'Hearth Classic';
  function widthIn(fonts: string) {
    text.style.font = `40px ${fonts}`;
    return text.offsetWidth;
  }
  const faces = [...document.fonts].map(({ family }) => family).filter((family) => family.includes('-'));
  const missing = faces.filter((face) => widthIn(`${face}, monospace`) === widthIn('monospace'));
  text.remove();
  return missing;
}

async function pickRestaurant(visitor: Visitor) {
  await visitor.press('[role=tab]', /^menu/);
  await visitor.press('[data-testid="Location Title"]');
  await visitor.press('button', /^No Thanks$/);
  await visitor.type(/^Search city/, `Chicago${ENTER}`);
  await visitor.press('button', /^(Pickup|Pickup Order|Order Now), .*The Loop/);
}

async function openBurger(visitor: Visitor, brand: string) {
  await visitor.press('button', /^(Slow Roasts|Burgers)$/);
  await visitor.press('button', new RegExp(burgerOf(brand).name));
  await visitor.see('button', /^Add to Bag/);
}

async function fillInDetails(visitor: Visitor) {
  await visitor.type(/^First name/, 'José');
  await visitor.type(/^Last name/, 'Müller-St. James');
  await visitor.type(/^Mobile number/, '3125550199');
  await visitor.type(/^Email/, 'jose@example.com');
}

async function payWithCard(visitor: Visitor, brand: string) {
  await visitor.press('button', /^Pay with Credit/);
  // At Nobix, the gateway's form asks for the cardholder's name.
  if (brand !== 'Nobix') {
    await visitor.type(/^Cardholder's First Name/, 'José');
    await visitor.type(/^Cardholder's Last Name/, 'Müller-St. James');
  }
  // At Mervos and ZAQ, the card form is in a second iframe, inside a page of the back end.
  await visitor.inFrame(brand === 'Nobix' ? [CARD_FORM] : [CARD_FORM, 'iframe'], async () => {
    if (brand === 'Nobix') await visitor.type(/^Name on card/, 'José Müller-St. James');
    await visitor.type(/^Card number/, '4111111111111111');
    await visitor.type(/^Expiration/, '12/35');
    await visitor.type(/^Security code/, '123');
    await visitor.type(/^Postal code/, '60614');
    await visitor.press('button', /^Pay/);
  });
}
