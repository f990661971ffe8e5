import type { MenuCategory, MenuProduct, MenuProducts } from '@corvane/core';
import { act } from '@testing-library/react-native';
import { pause } from '../testing/clock';
import { type CustomerApp, isOnScreen } from './customerApp';
import { nameOf } from './planDish';
import { press, pressIfShown, pressNth } from './press';
import { asksForChoice, choicesIn, finishPages, isOnDishPage } from './productPages';
import { type Control, readScreen, renderWholeLists } from './readScreen';
import type { VisitLog } from './visitLog';
import { isOrderable, logDeadEnd } from './wishes';

const exactly = (name: string) => new RegExp(`^${name.replace(/[^\w\s]/g, '\\$&')}$`, 'i');

type Menu = { categories: MenuCategory[]; products: MenuProducts };

/**
 * The names of the categories that lead to a product, outermost first. They list one of its sizes. A dish that also stands in the
 * breakfast list is looked for there while there is one.
 */
function categoriesOf(app: CustomerApp, { categories, products: menu }: Menu, { displayName }: MenuProduct): string[] {
  const holds = ({ products = [], subcategories = [] }: MenuCategory) =>
    [products, ...subcategories.map((part) => part.products ?? [])]
      .flat()
      .some(({ id }) => menu[id]?.displayName === displayName);
  const lists = categories.filter((candidate) => !candidate.hasNestedCategories && holds(candidate));
  const served = app.sandbox.answers.idInSandbox(
    app.read(app.select.menu.categoriesValid).map(({ categoryId }) => categoryId),
  );
  const category = lists.find(({ categoryId }) => served.includes(categoryId)) ?? lists[0];
  const parent = categories.find(({ id }) => id === category?.parentCategoryId);
  return [parent, category].flatMap((each) => each?.categoryName ?? []);
}

/** Without removed dishes, which the bag names until it is left. */
const unitsInBag = ({ read, select }: CustomerApp) => read(select.bag.badgeCount);

/** The menu's first visit loads its screen. */
async function pressOnceShown(app: CustomerApp, name: RegExp) {
  for (let tries = 0; tries < 20; tries++) {
    if (await pressIfShown(app, name)) return true;
    await act(() => pause(50));
  }
  return false;
}

/** The menu of a later time may lack the category, and offers the present one. */
const openCategory = async (app: CustomerApp, name: RegExp) =>
  (await pressOnceShown(app, name)) ||
  ((await pressIfShown(app, /^change to asap$/i)) && (await pressOnceShown(app, name)));

/** Opens the menu, then one category in the other. Tells whether the menu has them. */
async function openList(app: CustomerApp, categories: string[]) {
  await app.open('MENU', undefined);
  for (const category of categories) if (!(await openCategory(app, exactly(category)))) return false;
  await renderWholeLists();
  await app.idle();
  return true;
}

async function pressTile(app: CustomerApp, { id, displayName = '', childProducts }: MenuProduct, hasPage: boolean) {
  if (!hasPage && (await pressIfShown(app, exactly(`Add to Bag, ${displayName}`)))) return;
  for (const name of [`Modify, ${displayName}`, displayName]) if (await pressIfShown(app, exactly(name))) return;
  // Some products are listed under another one's name.
  const params = { id: app.sandbox.answers.idInApp(id) };
  await app.open(childProducts?.length ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', params);
}

/** Walks through the menu as a customer does, and adds the dish from its tile, or from its page after a look at these sizes. */
export async function addFromMenu(
  app: CustomerApp,
  log: VisitLog,
  product: MenuProduct,
  { menu, hasPage, taste, sizes }: { menu: Menu; hasPage: boolean; taste: number; sizes: string[] },
) {
  const before = unitsInBag(app);
  const hasAdded = () => unitsInBag(app) > before;
  if (await openList(app, categoriesOf(app, menu, product))) {
    await pressTile(app, product, hasPage);
    for (const size of sizes) await pressIfShown(app, exactly(size));
    await finishPages(app, hasAdded, taste);
  }

  if (!hasAdded()) {
    log.look(app, 'It cannot be added here');
    const childItems = product.childProducts?.map(({ defaultProductId = '' }) => ({
      productId: defaultProductId,
      quantity: 1,
    }));
    const wish = { productId: product.id, quantity: 1, childItems, name: nameOf(product) };
    if (await isOrderable(app, [wish])) logDeadEnd(app, log, 'a dish that cannot be added', [wish]);
    else app.wishes.push(wish);
  }
  await app.open('BAG_SCREEN', undefined);
}

export async function addFavorite(app: CustomerApp, number: number) {
  await openList(app, ['Favorites']);
  await pressNth(app, /^add to bag, /i, number);
  await app.open('BAG_SCREEN', undefined);
}

export async function reorder(app: CustomerApp, number: number) {
  await app.open('ORDERS_SUMMARY', undefined);
  await pressNth(app, /^(reorder|one-click checkout)\b/i, number);
  if (!isOnScreen(app, 'BAG_SCREEN')) await app.open('BAG_SCREEN', undefined);
}

/** Opens a dish or a combo that lies in the bag, tries two of its choices and saves. */
export async function editLine(app: CustomerApp, line: number, choice: number) {
  if (!(await pressNth(app, /^(modify|customize|edit)$/i, line))) return;
  for (let presses = 0; presses < 2 && isOnDishPage(app); presses++) {
    const choices = choicesIn(readScreen());
    const chosen = choices[choice % choices.length];
    if (chosen) await press(app, chosen);
  }
  await finishPages(app, () => isOnScreen(app, 'BAG_SCREEN'), choice);
  if (!isOnScreen(app, 'BAG_SCREEN')) await app.open('BAG_SCREEN', undefined);
}

async function leavePages(app: CustomerApp) {
  while (isOnDishPage(app)) await app.goBack();
}

const MEAL = /^(make it a meal|combo it)\b/i;

/** Opens a dish that lies in the bag, chooses something else there, looks at its meal, takes the choice back and saves. */
export async function changeAndUndo(app: CustomerApp, number: number) {
  if (!(await pressNth(app, /^(modify|customize|edit)$/i, number))) return;
  // What it still needs could only be chosen, and not taken back.
  if (asksForChoice(readScreen())) return leavePages(app);
  const boxes = () => choicesIn(readScreen()).filter(({ role }) => role !== 'button');
  // A combo's page only leads to the lists, and some of these close at a choice.
  const openBoxes = () => boxes().length > 0 || pressNth(app, /^(choose|modify|customize|replace)\b/i, number);
  await openBoxes();
  const before = boxes();
  const free = before.filter(({ isChosen }) => !isChosen);
  const candidates = free.length > 0 ? free : before;
  const chosen = candidates[number % candidates.length];
  if (chosen) {
    await press(app, chosen);
    if (await pressIfShown(app, MEAL)) await app.goBack();
    await openBoxes();
    const after = boxes();
    // Two groups can offer the same dip.
    const named = (list: Control[], { name }: Control) => list.filter((box) => box.name === name);
    const nowOf = (box: Control) => named(after, box)[named(before, box).indexOf(box)];
    const hasMadeWay = (box: Control) => box.isChosen && nowOf(box)?.isChosen === false;
    const undone = nowOf(before.find(hasMadeWay) ?? chosen);
    // It can be chosen again elsewhere only, so the change isn't saved.
    if (!undone) return leavePages(app);
    await press(app, undone);
  }
  await finishPages(app, () => isOnScreen(app, 'BAG_SCREEN'));
}

export const CONFIRM = /^confirm$/i;

/** In checkout. `time` is as the list of times writes it: "12:30 PM". */
export async function chooseTime(app: CustomerApp, time: string) {
  await pressIfShown(app, /^schedule for later\b/i);
  await pressIfShown(app, new RegExp(`^${time} - `));
  await pressIfShown(app, CONFIRM);
}
