/**
 * Times the menu in a browser page: opening a long list, scrolling through it and opening a
 * product. `measureMenu` changes the menu response so that the app shows a category of 100 copies,
 * then repeats the same path through the screens. Each round must leave the list and the product
 * page again, because a time ends when an element appears.
 */
const ROUNDS = 5;
const LIST_LENGTH = 100;
const CATEGORY = 'Long List';

const CATEGORY_ROW = `[data-testid="Category ${CATEGORY} Container"]`;
const TILE = '[data-testid^="productContainer - "]';

/** Adds a long category to the menu, with copies of one dish. */
async function withLongList(route) {
  const response = await route.fetch();
  // Other answers pass unchanged, since they may hold no menu to extend.
  if (response.status() !== 200) return route.fulfill({ response });

  const menu = await response.json();
  const { categories } = menu.mappedCategories;
  // Copies a category without validity intervals, so that the time of day can't hide the long
  // list.
  const model = categories.find(({ products, validityIntervals }) => products?.length && !validityIntervals?.length);
  const entry = model.products.find(({ isVisible }) => isVisible);
  const products = Array.from({ length: LIST_LENGTH }, (_, index) => ({ ...entry, id: `copy-${index}` }));
  // Each copy needs its own product record as well as its entry in the category, because the two
  // are linked by id.
  for (const { id } of products) menu.products[id] = { ...menu.products[entry.id], id, categoryIds: ['long'] };
  categories.unshift({ id: 'long', categoryId: 'long', categoryName: CATEGORY, isAvailable: true, products });
  return route.fulfill({ response, json: menu });
}

/** Resolves with the milliseconds from the press until `awaited` appears, at most about 5000. */
async function timePress(page, pressed, awaited) {
  await page.locator(pressed).first().waitFor();
  // Lets earlier work finish before the clock starts.
  await page.waitForTimeout(700);
  return page.evaluate(
    async ([pressedSelector, awaitedSelector]) => {
      const start = performance.now();
      // Clicks inside the page, so the time has no round trip between Playwright and the browser.
      document.querySelector(pressedSelector).click();
      do await new Promise(requestAnimationFrame);
      while (!document.querySelector(awaitedSelector) && performance.now() - start < 5000);
      return performance.now() - start;
    },
    [pressed, awaited],
  );
}

/** Scrolls as fast as a quick swipe. A blank frame has no tile near the middle of the screen. */
function countBlankFrames(page, tileSelector) {
  return page.evaluate(async (tile) => {
    let list = document.querySelector(tile);
    // Climbs from a tile to the nearest ancestor that scrolls.
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const isNearMiddle = (element) => Math.abs(element.getBoundingClientRect().top - innerHeight / 2) < 300;

    let blankFrames = 0;
    for (let frame = 0; frame < 200; frame++) {
      // Over 200 frames, this moves up to 10,000 pixels. At the end of the list, the browser keeps
      // the last position.
      list.scrollTop += 50;
      await new Promise(requestAnimationFrame);
      if (![...list.querySelectorAll(tile)].some(isNearMiddle)) blankFrames += 1;
    }
    return blankFrames;
  }, tileSelector);
}

export async function measureMenu(page, address) {
  // Must be set before the page loads, or the app could fetch the menu without the long list.
  await page.route('**/menu/products?*', withLongList);
  await page.goto(address);
  await page.getByRole('button', { name: 'Accept All' }).click();
  if (process.env.BRAND === 'Nobix') await page.getByTestId('HomeOnboarding - Close Button').click();
  await page.getByTestId('menu tab').dispatchEvent('click');

  const tile = `[data-testid="productListScreenContainer"] ${TILE}`;
  const figures = { lists: [], pages: [], blankFrames: 0 };
  for (let round = 0; round < ROUNDS; round++) {
    figures.lists.push(await timePress(page, CATEGORY_ROW, tile));
    figures.pages.push(await timePress(page, tile, '[data-testid="productImage"]'));
    await page.goBack();
    // If the old image were still there, the next round's wait for it would end at once.
    await page.getByTestId('productImage').waitFor({ state: 'detached' });
    // Once is enough, as the count already covers 200 frames.
    if (round === 0) figures.blankFrames = await countBlankFrames(page, tile);
    await page.goBack();
    // Tiles left over would likewise end the next timing of the list after one frame.
    await page.locator(tile).first().waitFor({ state: 'detached' });
  }
  return figures;
}
