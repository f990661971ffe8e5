import type { MenuCategory, MenuProduct, MenuProducts } from '@corvane/core';
import { act } from '@testing-library/react-native';
import { pause } from '../testing/clock';
import { type CustomerApp, isCurrentScreen } from './customerApp';
import { nameOf } from './planDish';
import { press, pressIfShown, pressNth } from './press';
import { asksForChoice, choicesIn, mayBeOnDishPage, selectChoicesAndSave } from './productPages';
import { type Control, readScreen, renderWholeLists } from './readScreen';
import type { VisitLog } from './visitLog';
import { isOrderable, logDeadEnd } from './wishes';

const exactly = (name: string) => new RegExp(`^${name.replace(/[^\w\s]/g, '\\$&')}$`, 'i');

type Menu = { categories: MenuCategory[]; products: MenuProducts };

/** The names of the categories that lead to a dish, the outermost first. */
function categoriesOf(app: CustomerApp, { categories, products: menu }: Menu, { displayName }: MenuProduct): string[] {
  // Compare names, because a category may list only another size of the dish, which has its own id.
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

/** Leaves out removed dishes, which the bag can still show. */
const unitsInBag = ({ read, select }: CustomerApp) => read(select.bag.badgeCount);

/** Waits up to about a second, because the menu takes a moment to open for the first time. */
async function pressOnceShown(app: CustomerApp, name: RegExp) {
  for (let tries = 0; tries < 20; tries++) {
    if (await pressIfShown(app, name)) return true;
    await act(() => pause(50));
  }
  return false;
}

/** If the category isn't served at the scheduled time, first changes the order to ASAP. */
const openCategory = async (app: CustomerApp, name: RegExp) =>
  (await pressOnceShown(app, name)) ||
  ((await pressIfShown(app, /^change to asap$/i)) && (await pressOnceShown(app, name)));

/** Opens nested categories, the outermost first. Resolves with false if one is missing. */
async function openList(app: CustomerApp, categories: string[]) {
  await app.open('MENU', undefined);
  for (const category of categories) if (!(await openCategory(app, exactly(category)))) return false;
  await renderWholeLists();
  await app.idle();
  return true;
}

/** Without `usesPage`, presses "Add to Bag" in the list, if the list has this button. */
async function pressTile(app: CustomerApp, { id, displayName = '', childProducts }: MenuProduct, usesPage: boolean) {
  if (!usesPage && (await pressIfShown(app, exactly(`Add to Bag, ${displayName}`)))) return;
  for (const name of [`Modify, ${displayName}`, displayName]) if (await pressIfShown(app, exactly(name))) return;
  // Some dishes are listed under another name, so open their pages directly.
  const params = { id: app.sandbox.answers.idInApp(id) };
  await app.open(childProducts?.length ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', params);
}

/** Logs an error if the app can't add the dish, although the dish is available. */
export async function addFromMenu(
  app: CustomerApp,
  log: VisitLog,
  product: MenuProduct,
  { menu, usesPage, taste, sizes }: { menu: Menu; usesPage: boolean; taste: number; sizes: string[] },
) {
  const before = unitsInBag(app);
  const hasAdded = () => unitsInBag(app) > before;
  if (await openList(app, categoriesOf(app, menu, product))) {
    await pressTile(app, product, usesPage);
    for (const size of sizes) await pressIfShown(app, exactly(size));
    await selectChoicesAndSave(app, hasAdded, taste);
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

/** `number` is the favorite's index, and wraps around after the last available favorite. */
export async function addFavoriteToBag(app: CustomerApp, number: number) {
  await openList(app, ['Favorites']);
  await pressNth(app, /^add to bag, /i, number);
  await app.open('BAG_SCREEN', undefined);
}

export async function reorder(app: CustomerApp, number: number) {
  await app.open('ORDERS_SUMMARY', undefined);
  await pressNth(app, /^(reorder|one-click checkout)\b/i, number);
  if (!isCurrentScreen(app, 'BAG_SCREEN')) await app.open('BAG_SCREEN', undefined);
}

/** Presses up to two choices, and saves. Both indexes wrap around after the last dish or choice. */
export async function editLine(app: CustomerApp, lineIndex: number, choiceIndex: number) {
  if (!(await pressNth(app, /^(modify|customize|edit)$/i, lineIndex))) return;
  for (let presses = 0; presses < 2 && mayBeOnDishPage(app); presses++) {
    const choices = choicesIn(readScreen());
    const chosen = choices[choiceIndex % choices.length];
    if (chosen) await press(app, chosen);
  }
  await selectChoicesAndSave(app, () => isCurrentScreen(app, 'BAG_SCREEN'), choiceIndex);
  if (!isCurrentScreen(app, 'BAG_SCREEN')) await app.open('BAG_SCREEN', undefined);
}

async function leavePages(app: CustomerApp) {
  while (mayBeOnDishPage(app)) await app.goBack();
}

const MEAL = /^(make it a meal|combo it)\b/i;

/** Changes a choice of a dish in the bag, and changes it back. `index` selects both the dish and the choice. */
export async function changeAndUndo(app: CustomerApp, index: number) {
  if (!(await pressNth(app, /^(modify|customize|edit)$/i, index))) return;
  // To save, the customer would have to make the missing choice, which would change the dish.
  if (asksForChoice(readScreen())) return leavePages(app);
  const boxes = () => choicesIn(readScreen()).filter(({ role }) => role !== 'button');
  // Call this again after a choice, because some lists then close.
  const openBoxes = () => boxes().length > 0 || pressNth(app, /^(choose|modify|customize|replace)\b/i, index);
  await openBoxes();
  const before = boxes();
  const free = before.filter(({ isChosen }) => !isChosen);
  const candidates = free.length > 0 ? free : before;
  const chosen = candidates[index % candidates.length];
  if (chosen) {
    await press(app, chosen);
    if (await pressIfShown(app, MEAL)) await app.goBack();
    await openBoxes();
    const after = boxes();
    // Two groups can offer the same dip, so find the checkbox by its name and its position among equal names.
    const named = (list: Control[], { name }: Control) => list.filter((box) => box.name === name);
    const nowOf = (box: Control) => named(after, box)[named(before, box).indexOf(box)];
    const wasDeselected = (box: Control) => box.isChosen && nowOf(box)?.isChosen === false;
    // If the choice has deselected another radio button, press that button. Otherwise, press the same choice again.
    const undoChoice = nowOf(before.find(wasDeselected) ?? chosen);
    if (!undoChoice) return leavePages(app);
    await press(app, undoChoice);
  }
  await selectChoicesAndSave(app, () => isCurrentScreen(app, 'BAG_SCREEN'));
}

export const CONFIRM_TIME = /^confirm$/i;

/** Chooses a later time in checkout, such as "12:30 PM", if checkout offers "Schedule for later". */
export async function chooseTime(app: CustomerApp, time: string) {
  await pressIfShown(app, /^schedule for later\b/i);
  await pressIfShown(app, new RegExp(`^${time} - `));
  await pressIfShown(app, CONFIRM_TIME);
}
