/*
 * Serves sample versions of the brands' web pages, and the request that marks an account as a
 * teacher's. A page's path gives the brand and the page name. The name selects a title and text
 * from the table here, and `controlsOf` adds buttons or fields if the page has them. The button on
 * the teacher page calls the POST route.
 */
import type { FastifyInstance } from 'fastify';
import { brandSchema } from '../brand';
import { checked } from '../http/checked';
import { escapeHtml, htmlPage } from '../http/htmlPage';
import { Refusal } from '../http/Refusal';
import type { World } from '../world';
import { controlsOf } from './embeddedPages';

/**
 * The empty path is a brand's home page, such as `/pages/nobix`. Names must match exactly. The
 * texts are escaped when a page is built, so write them as plain text, not HTML.
 */
const PAGES: [path: string, title: string, text: string][] = [
  ['', 'Welcome', 'Order ahead in the app for pickup or delivery.'],
  ['menu', 'Menu', 'Open the app to see this dish and its price at your restaurant.'],
  ['terms-of-use', 'Terms of Use', 'By placing an order you agree to pay the total shown at checkout.'],
  ['privacy-policy', 'Privacy Policy', 'We keep your name, contact details and orders in order to serve you.'],
  ['privacy-policy-terms', 'Privacy Terms', 'We use your phone number only for messages about your orders.'],
  ['do-not-sell-my-info', 'Your Privacy Choices', 'You may ask us not to share your personal information.'],
  ['ca-transparency-in-supply-chain', 'Our Supply Chain', 'We audit the farms and bakeries that supply us.'],
  ['accessibility', 'Accessibility', 'The app works with screen readers and large text. Tell us where it fails you.'],
  ['financial-incentives', 'Financial Incentives', 'Members receive offers in return for their contact details.'],
  ['loyalty-disclosure', 'Rewards Terms', 'Points and rewards have no cash value and cannot be transferred.'],
  ['nutrition-info', 'Ingredients and Allergens', 'Every dish lists its allergens on its page in the app.'],
  ['nutrition', 'Nutrition', 'Every dish lists its calories and nutrients on its page in the app.'],
  ['contact-us', 'Contact Us', 'Write to care@example.com or call (312) 555-0100.'],
  ['promos', 'Promotions', 'Offers are valid at participating restaurants, one per order.'],
  ['faq', 'Questions and Answers', 'You can cancel an order in the app until the kitchen starts on it.'],
  ['gift-cards', 'Gift Cards', 'Add a gift card to your wallet and pay with it at checkout.'],
  ['delete-account', 'Delete Your Account', 'Deleting your account also removes your points, cards and orders.'],
  ['delivery', 'Delivery', 'We deliver within four miles of most restaurants.'],
  ['sheer-id-webview', 'Teacher Verification', 'Teachers confirm their school here to receive their offers.'],
  ['branch-account-link', 'Your Account', 'Open the app to see your account.'],
  ['play-fan-hub', 'Play', 'Trivia, picks and leaderboards for game day.'],
  ['app-store', 'Get the App', 'The newest version for iPhone.'],
  ['play-store', 'Get the App', 'The newest version for Android.'],
];

/** In a page's path, everything after its name is ignored: `menu/burgers` opens the page `menu`. */
export function addPageRoutes(server: FastifyInstance, { accounts, profiles, url }: World): void {
  server.post<{ Params: { accountId: string } }>('/pages/teachers/:accountId', async ({ params }) => {
    const account = accounts.byId(params.accountId);
    if (!account) throw new Refusal(404, 'NOT_FOUND', 'No such account');
    // Assigns a new list instead of appending, so a second click doesn't add a second entry. Other
    // segments of the profile are replaced too.
    profiles.profileOf(account).segments = [{ name: 'TEACHER' }];
    // The teacher page reads just `ok` from the response, so the body can be empty.
    return {};
  });

  server.get<{ Params: { '*': string }; Querystring: Record<string, unknown> }>(
    '/pages/*',
    async ({ params, query }, reply) => {
      // `nobix/menu/burgers` gives the slug `nobix` and the name `menu`. For `nobix` alone, the
      // name defaults to the empty string, which finds the home page.
      const [slug = '', name = ''] = params['*'].split('/');
      // Brands are written in upper case in the code and in lower case in URLs, so `nobix` becomes
      // `NOBIX` before the check.
      const brand = checked('brand', brandSchema, slug.toUpperCase());
      const page = PAGES.find(([path]) => path === name);
      // Comes before `controlsOf`, which returns an empty string for an unknown name and so
      // wouldn't reveal the mistake.
      if (!page) throw new Refusal(404, 'NOT_FOUND', `No page ${name}`);
      const [, title, text] = page;
      // `site` is built from the checked brand, not from the slug, so links are in lower case even
      // if the visited URL wasn't.
      const controls = controlsOf(name, { query, site: `${url}/pages/${brand.toLowerCase()}`, origin: url });
      reply.type('text/html; charset=utf-8');
      // `controls` is already HTML and goes in unescaped, so the builders in `embeddedPages.ts`
      // have to escape values from the query themselves.
      return htmlPage(
        brand,
        title,
        `<p>${escapeHtml(text)}</p>${controls}<p><small>A sample page of the sandbox.</small></p>`,
      );
    },
  );
}
