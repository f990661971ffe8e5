/*
 * Follows links into the app, at its start and while it runs, and checks which screens open. A
 * link travels in the page's hash, and the app's reports to analytics tell which screens it has
 * shown, so most checks compare that list. `follow` hands over one link, and `expectOutcomes` runs
 * a table of links, each from the bag, so that an ignored link leaves the bag in front. Expected
 * screens depend on the brand, which is the name of the Playwright project.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { press } from './pressing';
import { burgerOf, callsTo, consentAlert, openApp, STORED_STATE_KEY, signIn, tab, textInFront } from './steps';

const SITE = 'https://order.example';
/**
 * The value `a%2Fb` holds an encoded slash. An app that decoded the whole link before it split the
 * path would see one more segment.
 */
const CAMPAIGN = 'utm_source=mail&utm_content=a%2Fb';

const SAMPLES = {
  Mervos: {
    store: '1001',
    category: 'slow-roasts',
    product: 'hearth-classic',
    combo: 'meals/hearth-classic-meal-medium',
  },
  ZAQ: { store: '2001', category: 'burgers', product: 'rookie-burger', combo: 'bundles/kickoff-bundle' },
  Nobix: { store: '3001', category: 'burgers', product: 'cruiser-burger', combo: 'combos/cruiser-combo-medium' },
};
type Brand = keyof typeof SAMPLES;

/** One screen for all brands, or one for each. If a brand isn't listed, the link must open no new screen. */
type Outcome = string | Partial<Record<Brand, string>>;

const brand = () => test.info().project.name as Brand;
/**
 * Gives `orders?utm_source=…` for "orders", but `products?item_id=x&utm_source=…` for a path that
 * already has a query.
 */
const withCampaign = (path: string) => `${SITE}/${path}${path.includes('?') ? '&' : '?'}${CAMPAIGN}`;

/** The opened screens that the app has reported to analytics. The app doesn't report its first screen. */
const screensShown = async (page: Page) =>
  (await callsTo(page, 'analytics', 'logScreenView')).map(([view]) => (view as { screen_name: string }).screen_name);

/**
 * If no screen has been reported yet, the last one is undefined. So an expected `undefined`
 * matches at once, and a caller that wants to prove that nothing opens must check again later.
 */
const expectInFront = (page: Page, screen: string | undefined, message?: string) =>
  expect.poll(async () => (await screensShown(page)).at(-1), message).toBe(screen);

/** Waits until the app has received the link, and two animation frames longer, so that a screen can open. */
async function follow(page: Page, link: string) {
  // A change of the hash alone doesn't reload the page, so the app keeps running and its earlier
  // reports remain in the list.
  await page.evaluate((link) => location.assign(`#link=${link}`), link);
  // The app empties the hash when it takes the link. Without this wait, a check could pass before
  // the link has had any effect.
  await page.waitForFunction(() => !location.hash);
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
}

/** Follows each link from the bag, and checks which screen opens. */
async function expectOutcomes(page: Page, rows: [link: string, outcome: Outcome][]) {
  for (const [link, outcome] of rows) {
    // Starting from the bag gives each row the same background, whatever the row before it has
    // opened.
    await follow(page, `${SITE}/bag`);
    await expectInFront(page, 'BAG_SCREEN');
    // Counted after the bag has opened, so that `slice(earlier)` below holds only what the link
    // itself has opened.
    const earlier = (await screensShown(page)).length;
    const screen = typeof outcome === 'string' ? outcome : outcome[brand()];

    await follow(page, link);
    // A brand without an entry gives undefined, and then the bag must still be in front.
    await expectInFront(page, screen ?? 'BAG_SCREEN', link);
    // Some links may open another screen first, such as the menu before a dish.
    const byWayOf =
      (link.includes('_id=') && 'MENU') ||
      (link.includes('/locations/') && 'LOCATIONS') ||
      (screen === 'AUTH_MODAL' && 'HOME');
    // For a link with `item_id=`, the reports MENU and SINGLE_PRODUCT_DETAILS are reduced to the
    // second. If no detour is allowed, `byWayOf` is false, which equals no name, so the filter
    // removes nothing.
    const shown = (await screensShown(page)).slice(earlier).filter((name) => name !== byWayOf);
    // Compares the whole list, so a screen that opened twice or in passing fails too. A soft
    // failure lets the remaining links run.
    expect.soft(shown, link).toEqual(screen ? [screen] : []);
  }
}

/** Before the menu is stored, a link to a dish may first open the menu's page. */
const waitForStoredMenu = (page: Page) =>
  page.waitForFunction((key) => localStorage.getItem(`${key}.menu`)?.includes('"loadedAt"'), STORED_STATE_KEY);

async function openAtRestaurant(page: Page) {
  await openApp(page, `/#link=${SITE}/?$locationId=${SAMPLES[brand()].store}&${CAMPAIGN}`);
  await expectInFront(page, 'MENU');
  await expect(textInFront(page, /West Madison/).first()).toBeVisible();
  await expect(textInFront(page, /^(Slow Roasts|Burgers)$/i).first()).toBeVisible();
}

// A hostile link below has "../wallet/cards" in place of a restaurant's id.
test.use({ expectedInConsole: /status of 404 .*\/stores\/\.\.%2F/ });

test('a link that starts the app opens its screen, and a reload does not open that screen again', async ({ page }) => {
  await openApp(page, `/#link=${withCampaign('orders')}`);
  await expectInFront(page, 'ORDERS_SUMMARY');
  expect(await screensShown(page)).toEqual(['ORDERS_SUMMARY']);

  await page.reload();
  // The reload empties the list of reports, so the check for no screens would pass before the app
  // had started. This call shows that it has.
  await expect.poll(() => callsTo(page, 'attribution', 'setConsent')).toHaveLength(1);
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
  expect(await screensShown(page)).toEqual([]);
});

for (const script of ['in time', 'late'] as const) {
  test(`on a new device each link opens its screen, and the script with the lazy screens comes ${script}`, async ({
    page,
    context,
  }) => {
    // This test starts the app once for each link.
    test.slow();
    // Without this permission, the app's prompt for the location would cover the list of restaurants.
    await context.grantPermissions(['geolocation']);
    const { store, category, product, combo } = SAMPLES[brand()];
    const links = [
      [`products?item_id=${product}`, 'SINGLE_PRODUCT_DETAILS'],
      [`products?category_id=${category}`, 'PRODUCTS'],
      // Nobix's app ignores "menu/" links at its first start. Here, each start is the first, without stored data.
      [`menu/${combo}`, brand() === 'Nobix' ? undefined : 'COMBO_PRODUCT_DETAILS'],
      [`?$locationId=${store}`, 'MENU'],
      ['locations', 'LOCATIONS'],
      ['rewards/set-price', brand() === 'Mervos' ? 'DEALS_LIST' : 'GUEST_USER_REWARDS'],
      ['orders', 'ORDERS_SUMMARY'],
    ] as const;
    // Runs before the page's own scripts at each navigation, so the app finds no stored data at
    // any of its starts.
    await page.addInitScript(() => {
      // Skips frames inside the page. Storage can't be accessed on about:blank and would throw
      // there.
      if (window !== top || location.protocol === 'about:') return;
      localStorage.clear();
      sessionStorage.clear();
    });

    let release = () => {};
    // Already resolved, so in the "in time" test the route below lets each script through without
    // delay.
    let isReleased = Promise.resolve();
    await page.route(/lazyScreens/, async (route) => {
      await isReleased;
      // `fallback` passes the request on to other matching routes, such as the one for the app's
      // script in the fixtures. `continue` would send it straight to the network.
      await route.fallback();
    });

    for (const [link, screen] of links) {
      if (script === 'late')
        isReleased = new Promise((resolve) => {
          release = resolve;
        });
      // From one `/#link=` address to another, only the hash would change and the app wouldn't
      // start again. The blank page between them forces a real load.
      await page.goto('about:blank');
      // `commit` doesn't wait for the load event, which the held script could delay.
      await page.goto(`/#link=${withCampaign(link)}`, { waitUntil: 'commit' });
      await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
      await expect.poll(() => callsTo(page, 'attribution', 'setConsent')).toHaveLength(1);
      // The script is let go only after the app has handled the consent, so in the "late" test the
      // link has to wait for its screen.
      release();

      await expectInFront(page, screen, link);
      await page.waitForLoadState('networkidle');
      // Looks again after the network is quiet. Where `screen` is undefined, the poll above passes
      // immediately, and only this line would notice a screen that opens afterwards.
      expect.soft((await screensShown(page)).at(-1), link).toBe(screen);
    }
  });
}

test('a link does not wait for the content of home, and is dropped if the customer has opened another page', async ({
  page,
  sandbox,
}) => {
  // Holds the answers that home needs. The orders screen must appear before `release` is called.
  sandbox.faults.add('GET /contentful', { isHeld: true });
  await openApp(page, `/#link=${withCampaign('orders')}`);
  await expectInFront(page, 'ORDERS_SUMMARY');
  sandbox.faults.release();

  await page.goto('about:blank');
  // Makes the next start a first one again, with the consent question. It is added here so that it
  // doesn't affect the start above.
  await page.addInitScript(() => window === top && location.protocol !== 'about:' && localStorage.clear());
  // While this answer is held, the link stays pending, which gives the customer time to open the
  // menu and a category.
  sandbox.faults.add('GET /appVersion', { isHeld: true });
  await page.goto(`/#link=${withCampaign('orders')}`);
  await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
  await press(tab(page, 'menu'));
  await press(textInFront(page, /^(Slow Roasts|Burgers)$/i).first());
  await expectInFront(page, 'PRODUCTS');
  sandbox.faults.release();
  await page.waitForLoadState('networkidle');
  // The exact list shows that the orders screen didn't open late, on top of the customer's own
  // choice.
  expect(await screensShown(page)).toEqual(['MENU', 'PRODUCTS']);
});

test('a menu link at the start opens its dish, and back leads down to the categories', async ({ page }) => {
  const { category, product } = SAMPLES[brand()];
  // Start the app once to store the menu. Otherwise, the link below could first open the menu's page.
  await openApp(page, `/#link=${SITE}/bag`);
  await expectInFront(page, 'BAG_SCREEN');
  await waitForStoredMenu(page);
  await page.goto('about:blank');

  await openApp(page, `/#link=${withCampaign(`menu/${category}/${product}`)}`);
  await expectInFront(page, 'SINGLE_PRODUCT_DETAILS');
  // The app adds a history entry at the first click. Without this entry, Back would leave the app.
  await textInFront(page, burgerOf(brand()).name).first().click();
  // The link has put two screens below the dish, which are reported only when they are shown. The
  // first Back leads to PRODUCTS, the second to MENU, as the list after the loop confirms.
  for (const screen of ['SINGLE_PRODUCT_DETAILS', 'PRODUCTS']) {
    await expectInFront(page, screen);
    await page.goBack();
  }
  await expect.poll(() => screensShown(page)).toEqual(['SINGLE_PRODUCT_DETAILS', 'PRODUCTS', 'MENU']);
});

test('back leads out of the app, also after links', async ({ page }) => {
  test.skip(brand() !== 'Mervos', 'The back button works in the same way in each brand.');
  // Answer the privacy question in an earlier start. Its click would add the history entry that a link must add here.
  await openApp(page);
  await page.goto('about:blank');
  await openApp(page);
  for (const [path, screen] of [
    ['orders', 'ORDERS_SUMMARY'],
    ['bag', 'BAG_SCREEN'],
  ] as const) {
    await follow(page, `${SITE}/${path}`);
    await expectInFront(page, screen);
  }
  await press(tab(page, 'menu'));
  await expectInFront(page, 'MENU');
  // Orders, bag and menu were opened in turn, yet one Back leads to home and the next one leaves
  // the app. The visited screens must not pile up in the history.
  await page.goBack();
  await expectInFront(page, 'HOME');
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a store link picks its restaurant once and opens the menu', async ({ page, sandbox }) => {
  await openAtRestaurant(page);
  // Covers the whole start, so a link that was handled twice would show up as a second request.
  expect(sandbox.requests(`GET /stores/${SAMPLES[brand()].store}/details`)).toHaveLength(1);
});

test('each path opens its screen for a guest', async ({ page, context }) => {
  // Without this permission, the app's prompt for the location would cover the list of restaurants.
  await context.grantPermissions(['geolocation']);
  const { category, product, combo, store } = SAMPLES[brand()];
  // Leaves Nobix out, which means that the link opens nothing there. A spread such as `{
  // ...butNobix('APP_MENU_SCREEN'), Nobix: 'HOME' }` adds a different screen for it.
  const butNobix = (screen: string) => ({ Mervos: screen, ZAQ: screen });
  const rewards = { ZAQ: 'GUEST_USER_REWARDS', Nobix: 'GUEST_USER_REWARDS' };
  const paths: [string, Outcome][] = [
    ['home', butNobix('MENU')],
    ['for-you', 'HOME'],
    ['menu', 'MENU'],
    [`menu/${category}/`, 'PRODUCTS'],
    [`menu/${category}/${product}`, 'SINGLE_PRODUCT_DETAILS'],
    [`menu/${combo}`, 'COMBO_PRODUCT_DETAILS'],
    ['menu/frozen-treats', { Mervos: 'HOME', ZAQ: 'HOME', Nobix: 'NESTED_MENU' }],
    [`products?item_id=${product}`, 'SINGLE_PRODUCT_DETAILS'],
    [`products?category_id=${category}`, 'PRODUCTS'],
    ['locations', 'LOCATIONS'],
    [`locations/${store}`, { ZAQ: 'LOCATION_DETAILS' }],
    ['account', { ...butNobix('APP_MENU_SCREEN'), Nobix: 'HOME' }],
    ['profile', 'HOME'],
    ['permissions/notification-prompt', 'HOME'],
    ['orders', 'ORDERS_SUMMARY'],
    ['account/orders', 'ORDERS_SUMMARY'],
    ['account/rewards', rewards],
    ['rewards', { ZAQ: 'GUEST_USER_REWARDS' }],
    ['rewards/set-price', { ...rewards, Mervos: 'DEALS_LIST' }],
    ['deals', { Mervos: 'DEALS_LIST' }],
    ['deals/set-price', { Mervos: 'DEALS_LIST' }],
    // At ZAQ, this link leads to the bag, which `expectOutcomes` has already opened.
    ['promo-code?code=SAVE10', { Mervos: 'AUTH_MODAL', Nobix: 'AUTH_MODAL' }],
  ];

  await openApp(page);
  await waitForStoredMenu(page);
  // The last two links belong to another host and carry their target in a parameter, so they are
  // written out instead of going through `withCampaign`, which would put `SITE` in front.
  await expectOutcomes(page, [
    ...paths.map(([path, outcome]): [string, Outcome] => [withCampaign(path), outcome]),
    [`https://links.example/x7?$deeplink_path=orders&${CAMPAIGN}`, 'ORDERS_SUMMARY'],
    [`https://links.example/x7?$canonical_url=${SITE}&item_id=${product}`, 'SINGLE_PRODUCT_DETAILS'],
  ]);
});

test('links to pages outside open each of them once', async ({ page, context }) => {
  const opened = { Mervos: [/sign-in/], ZAQ: [/gift-cards$/, /promos$/, /sign-in/], Nobix: [] }[brand()];
  await openAtRestaurant(page);

  await expectOutcomes(page, [
    [withCampaign('gift-card'), { ZAQ: 'APP_MENU_SCREEN' }],
    [withCampaign('promos'), { ZAQ: 'APP_MENU_SCREEN' }],
    [withCampaign('registration'), { Mervos: 'APP_MENU_SCREEN', ZAQ: 'APP_MENU_SCREEN' }],
  ]);
  // The first page is the app itself. The others are polled because a new window gets its address
  // some time after the press.
  await expect
    .poll(() =>
      context
        .pages()
        .slice(1)
        .map((other) => other.url()),
    )
    // Playwright can report new pages in any order.
    .toEqual(expect.arrayContaining(opened.map((address) => expect.stringMatching(address))));
  // `arrayContaining` accepts additional pages, so the count is needed to catch a link that opened
  // its page twice. For ZAQ, 1 + 3 gives 4.
  expect(context.pages()).toHaveLength(1 + opened.length);
});

test('a member’s links open their account, rewards and deals, and apply a code once', async ({ page, sandbox }) => {
  await openAtRestaurant(page);
  await signIn(page);
  // Links to rewards depend on the member's account, so its rewards must have arrived first. Until
  // a request is recorded, the status is undefined and the poll goes on.
  await expect.poll(() => sandbox.requests('GET /customer/account/rewards').at(-1)?.status).toBe(200);

  await expectOutcomes(page, [
    [withCampaign('account'), { Mervos: 'APP_MENU_SCREEN', ZAQ: 'APP_MENU_SCREEN', Nobix: 'ACCOUNT' }],
    [withCampaign('profile'), 'PROFILE'],
    [withCampaign('permissions/notification-prompt'), 'SETTINGS'],
    [withCampaign('registration'), {}],
    [withCampaign('deals/set-price'), { Mervos: 'DEAL_DETAILS' }],
    [withCampaign('rewards/set-price'), { Mervos: 'REWARD_DETAILS', ZAQ: 'REWARD_DETAILS' }],
  ]);
  // At Nobix, the link to a reward opens no screen, so this message is the visible sign that it
  // worked.
  if (brand() === 'Nobix') await expect(textInFront(page, 'Reward added to bag.')).toBeVisible();
  await expectOutcomes(page, [
    [withCampaign('rewards/unknown'), { Mervos: 'DEALS_LIST', ZAQ: 'USER_REWARDS', Nobix: 'USER_REWARDS' }],
  ]);

  await follow(page, `${SITE}/menu`);
  await follow(page, withCampaign('promo-code?code=save10'));
  await expectInFront(page, 'BAG_SCREEN');
  await expect(textInFront(page, 'Promo code has been applied.')).toBeVisible();
  // The link has the code in small letters, but the request must carry capitals. `toMatchObject`
  // also compares the length of an array, so a second request for the same code would fail.
  await expect
    .poll(() => sandbox.requests('POST /customer/rewards/apply'))
    .toMatchObject([{ status: 200, body: { promocode: 'SAVE10' } }]);
});

test('hostile links open no other screens, run no code and call no other URLs', async ({ page, context, sandbox }) => {
  const dialogs: string[] = [];
  page.on('dialog', (dialog) => dialogs.push(dialog.message()));
  await openAtRestaurant(page);

  // `__proto__` and `constructor` exist on ordinary objects, so a plain lookup by path would find
  // something for them. The broken escapes make `decodeURIComponent` throw, and the long path has
  // 5000 segments. An empty outcome means that the bag stays in front for each brand.
  await expectOutcomes(page, [
    ['javascript:alert(1)', {}],
    ['javascript://x/%0Aalert(1)', {}],
    [`${SITE}/__proto__`, {}],
    [`${SITE}/constructor`, {}],
    [`${SITE}/CHECKOUT_STACK`, {}],
    [`${SITE}/orders/../account`, {}],
    [`${SITE}/%E0%A4%A?%=%`, {}],
    [`${SITE}/${'a/'.repeat(5000)}`, {}],
    [`${SITE}/menu/__proto__/constructor`, 'HOME'],
    [`${SITE}/menu/<img src=x onerror=alert(1)>`, 'HOME'],
    [`${SITE}/?$deeplink_path=https://evil.example/orders`, {}],
  ]);

  // Listens only from here on, because the start has already asked for the details of a real
  // restaurant.
  const called: string[] = [];
  page.on('request', (request) => called.push(new URL(request.url()).pathname));
  const earlier = sandbox.requests('GET /menu/products').length;
  // An id of ".." put into the address as it is would turn `/stores/../details` into `/details`,
  // which the filter below would catch.
  await follow(page, `${SITE}/?$locationId=..`);
  await follow(page, `${SITE}/?$locationId=${encodeURIComponent('../wallet/cards?x=#')}`);

  // The second id has to stay one segment of the path: its slashes, "?" and "#" arrive encoded.
  // The set merges repeated requests, and the single entry shows that the first id led to no such
  // request.
  await expect
    .poll(() => [...new Set(called.filter((path) => /details|wallet/.test(path)))])
    .toEqual([expect.stringMatching(/\/stores\/\.\.%2Fwallet%2Fcards%3Fx%3D%23\/details$/)]);
  // An unchanged count shows that neither id was taken as a restaurant whose menu should be
  // loaded.
  expect(sandbox.requests('GET /menu/products')).toHaveLength(earlier);
  expect([dialogs, context.pages().length]).toEqual([[], 1]);
});
