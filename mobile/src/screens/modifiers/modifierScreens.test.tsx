/*
 * Drives the modifier screens through the running app: each screen test opens a route, presses
 * elements by test id or label, and then checks what was handed back, shown or put in the bag.
 * `sellOut` changes availability in the middle of a flow, whereas the `before` hooks change the
 * menu at the start. The order of presses matters, because several screens share the ids
 * `buttonOK` and `buttonCancel`, and a press must reach the one in front. The last test checks a
 * plain function without opening a screen.
 */
import type { SelectedModifierGroup } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed, sellOut } from '../../../testing/checkout';
import { aSelection } from '../../../testing/menuBuilders';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice, modifiersOf, priceOnButton } from '../../../testing/productPage';
import { joinForAnalytics } from './list/analyticsNames';

const row = (name: string) => `${name}-modifierProductContainer`;
/**
 * Only the latest call counts, because a screen can call its handler several times, for example
 * `useLiveSelection` when it opens and after each change.
 */
const lastHandedBack = (handBack: jest.Mock<void, [SelectedModifierGroup[]]>) =>
  modifiersOf({ modifierGroups: handBack.mock.lastCall?.[0] });

test('Cancel discards the choices, and Save returns them without modifiers that have run out', async () => {
  const onModifiersChange = jest.fn();
  const params = {
    id: 'hearth-classic',
    selectedModifiers: aSelection('add-toppings', 'with-avocado'),
    onModifiersChange,
  };
  const app = await openScreen('PRODUCT_MODIFY', params, { restaurant: '1004' });
  await app.press(row('Swiss'));
  await app.press('buttonCancel');
  // This must come before the second visit, which saves and calls the same mock.
  expect(onModifiersChange).not.toHaveBeenCalled();

  // The params are unchanged and contain only avocado, so Swiss would appear in the result below
  // only if the cancelled visit had left something behind.
  await app.open('PRODUCT_MODIFY', params);
  await app.press(row('Bacon'));
  await app.press('buttonOK');
  // Avocado was in the initial selection and nobody pressed it, but it has run out in this
  // restaurant, so Save leaves it out. The event list below reports it as removed.
  expect(lastHandedBack(onModifiersChange)).toEqual(['with-bacon']);
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  // `toMatchObject` also compares the length of arrays, so an additional event, for example for
  // the cancelled Swiss, would fail the test.
  expect(eventsNamed('modify')).toMatchObject([
    { modification_interaction: 'add', modification_item_name: 'Bacon' },
    { modification_interaction: 'remove', modification_item_name: 'Avocado' },
  ]);
});

test('all tabs change the same selection', async () => {
  const onModifiersChange = jest.fn();
  const params = { id: 'hearth-classic', selectedModifiers: [], onModifiersChange };
  const app = await openScreen('PRODUCT_MODIFY_WITH_TABS', params, { restaurant: true });
  await app.press(row('Pickles'));
  await app.press('Add Toppings');
  await app.press(row('Bacon'));
  await app.press('buttonOK');
  // Pickles was chosen before the tab change and Bacon after it. A separate selection for each tab
  // would lose one of them.
  expect(lastHandedBack(onModifiersChange)).toEqual(['with-bacon', 'with-pickles']);
});

test('a meal’s drink is replaced and loses its ice, and saving the same drink again keeps it without ice', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await app.open('COMBO_PRODUCT_DETAILS', { id: 'hearth-classic-meal-medium' });
  await app.press('replace - Drink');
  await app.press(row('Zero Cola'));
  await app.press('Zero Cola - modifyButton');
  await app.press(row('No Ice'));
  await app.press('buttonOK');
  // The Save after "No Ice" leads straight back to the meal, without another stop at the list of
  // drinks.
  expect(app.currentRoute()?.name).toBe('COMBO_PRODUCT_DETAILS');

  // This visit confirms the drink without touching it. If confirming built the drink anew, "No
  // Ice" would be lost.
  await app.press('replace - Drink');
  await app.press('buttonOK');
  await app.press('Add to Bag');
  // The drink is the third child of the meal's line. The check of `productId` would catch a
  // different order.
  const drink = app.read(app.select.bag.items)[0]?.childItems?.[2];
  expect(drink?.productId).toBe('zero-cola-medium');
  expect(modifiersOf(drink)).toEqual(['with-no-ice']);
});

test('the sauce list stops at the limit, Cancel restores the sauces, "No Sauce" replaces them, and a sauce without a required option stays chosen', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press('View all - Sauce');
  // The third press goes over the limit of 2, so it brings up the message instead of a third
  // sauce.
  for (const name of ['Honey Ember', 'Backyard BBQ', 'Garlic Butter Parm']) await app.press(row(name));
  expect(screen.getByText('Max number for Sauce is 2.')).toBeOnTheScreen();
  await app.press('buttonCancel');

  await app.press('View all - Sauce');
  await app.press(row('Honey Ember'));
  await app.press(row('No Sauce'));
  // "No Sauce" can't stand next to another sauce, so choosing it unchecks Honey Ember.
  expect(screen.getByRole('checkbox', { name: 'Honey Ember' })).not.toBeChecked();
  await app.press(row('Coach’s Blend'));
  // Coach’s Blend needs one of its own options. Until Mild is pressed below, the selection is
  // incomplete and can't be confirmed.
  expect(screen.getByTestId('buttonOK')).toBeDisabled();
  await app.press('buttonCancel');
  await app.press(row('Coach’s Blend'));
  await app.press(row('Mild'));
  await app.press('buttonOK');
  expect(app.rootRoutes()).toEqual(['APP_TABS']);

  // The sauce keeps its options when it is served another way.
  await app.press('Sauce on the side');
  // Read the price before the next press, which adds the product to the bag. It is compared with
  // the bag's price at the end.
  const price = priceOnButton();
  await app.press(/^PDP .+ - \$/);
  const [line] = app.read(app.select.bag.items);
  // A group can also contain entries with the quantity 0, so the first entry above 0 is the
  // ordered sauce. Its own option is nested one level deeper, in the sauce's groups.
  const sauce = line?.modifierGroups?.flatMap(({ modifiers = [] }) => modifiers).find(({ quantity }) => quantity > 0);
  expect(modifiersOf(line)).toEqual(['coachs-blend-OS']);
  expect(modifiersOf(sauce)).toEqual(['with-mild']);
  expect(await fetchBagPrice(app)).toBe(price);
});

test('an extra with sizes and a required sauce is ordered once, in the chosen size and at the shown price', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  // This sauce belongs to the main riblets. Honey Ember, pressed further down, belongs to the
  // extra riblets, and the two must stay apart.
  await app.press(/Backyard BBQ/);
  await app.press('Add Seconds');
  await app.press(row('Riblets'));
  await app.press('Large');
  await app.press(row('Honey Ember'));
  // The first confirm closes the choices of the extra and returns to the list of extras. The
  // second closes that list.
  await app.press('buttonOK');
  await app.press('buttonOK');
  const price = priceOnButton();
  await app.press(/^PDP .+ - \$/);

  // The extra is a bag line of its own. Choosing "Large" replaces the first size, so there is no
  // third line for regular riblets.
  expect(app.lines()).toEqual(['101: 1 riblets-regular', '201: 1 riblets-large']);
  // Nobody pressed ranch. It comes with the large size, while the regular riblets in other tests
  // have only their sauces.
  expect(modifiersOf(app.read(app.select.bag.items)[1])).toEqual(['honey-ember-RG', 'with-ranch']);
  expect(await fetchBagPrice(app)).toBe(price);
});

test('an item can be added up to its maximum, and a new size of an extra keeps its quantity', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'doughnut-huddle' });
  await app.press('Choose Doughnuts');
  for (const name of ['Glazed Doughnut', 'Chocolate Doughnut']) await app.press(row(name));
  // The press on the row gave one Glazed Doughnut, and four more make 5. With one Chocolate
  // Doughnut there are 6, and then the plus button of Chocolate is disabled too, although its own
  // quantity is only 1.
  for (let more = 0; more < 4; more++) await app.press('Increase amount of Glazed Doughnut');
  expect(screen.getByLabelText('Increase amount of Chocolate Doughnut')).toBeDisabled();
  await app.press('buttonOK');
  await app.press(/^PDP .+ - \$/);
  expect(app.read(app.select.bag.items)[0]?.modifierGroups).toMatchObject([
    { modifiers: [{ productId: 'with-glazed-doughnut', quantity: 5 }, { quantity: 1 }] },
  ]);

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger' });
  await app.press('Add Sides');
  await app.press(row('Charred Corn'));
  // This raises the quantity to 2 before the size changes. The new size must take over the 2
  // instead of starting again at 1.
  await app.press('Increase amount of Charred Corn');
  for (const name of ['Charred Corn - extrasModify', 'Large', 'buttonOK', 'buttonOK']) await app.press(name);
  const price = priceOnButton();
  await app.press(/^PDP .+ - \$/);
  // The doughnuts are still in the bag as the first line, so `slice(1)` skips them and the burger
  // starts at 201.
  expect(app.lines().slice(1)).toEqual(['201: 1 rookie-burger', '301: 2 charred-corn-large']);
  // The bag also contains the doughnuts by now, so the price is compared with a fixed number and
  // not with the bag's price.
  expect(price).toBe(22.97);
});

test('an extra whose first size is sold out stays in its place, and is ordered in another size', async () => {
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    // The regular size is unavailable from the start, so the list can't rely on a group's first
    // size to place its card.
    before: ({ catalog }) => catalog.setUnavailable('charred-corn-regular'),
  });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger' });
  await app.press('Add Sides');
  const cards = screen.getAllByTestId(/-modifierProductContainer$/);
  // The whole order is compared, so Charred Corn must be third. A card that moved to the end or
  // disappeared would fail here.
  expect(cards.map(({ props }) => props.testID)).toEqual(
    ['Sideline Fries', 'Celery & Carrots', 'Charred Corn', 'Fudge Brownie'].map(row),
  );
  // No size is pressed. The press on the row has to pick the one that is still available, which is
  // the large one.
  for (const name of [row('Charred Corn'), 'buttonOK']) await app.press(name);
  const price = priceOnButton();
  await app.press(/^PDP .+ - \$/);

  expect(app.lines()).toEqual(['101: 1 rookie-burger', '201: 1 charred-corn-large']);
  expect(await fetchBagPrice(app)).toBe(price);
});

test('if the menu has no maximum for a group, the customer can choose any number of items', async () => {
  const id = 'riblets-regular';
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ catalog }) {
      // The sauces are the first group of the product. The change below makes them its only group,
      // so no other group can affect the result.
      const [sauces] = catalog.menuOf('ZAQ').products[id]?.modifiers ?? [];
      if (sauces) catalog.changeProduct(id, { modifiers: [{ ...sauces, minQuantity: 2, maxQuantity: undefined }] });
    },
  });
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  // Two sauces meet the minimum of 2. The third is added on a second visit, which shows that
  // reaching the minimum doesn't close the group.
  for (const name of ['Choose Sauce', row('Honey Ember'), row('Backyard BBQ'), 'buttonOK']) await app.press(name);
  for (const name of ['View all - Sauce', row('Garlic Butter Parm'), 'buttonOK']) await app.press(name);
  await app.press('Add to Bag');
  // With its usual maximum, this sauce group stops at 2, so 3 sauces are possible only without a
  // limit.
  expect(modifiersOf(app.read(app.select.bag.items)[0])).toHaveLength(3);
});

test('a sold-out option of a sauce is marked and disabled, and another option can be chosen', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press('View all - Sauce');
  for (const name of [row('Coach’s Blend'), row('Blazing'), 'buttonOK']) await app.press(name);
  // Blazing sells out after it was saved, so the next visit starts with a choice that can't be
  // ordered any more. `act` lets React finish the updates that this causes before the test goes
  // on.
  await act(async () => sellOut(app, 'with-blazing'));

  await app.press('View all - Sauce');
  await app.press(row('Coach’s Blend'));
  expect(screen.getByRole('radio', { name: 'Blazing' })).toBeDisabled();
  expect(screen.getByText(/Temporarily Unavailable/)).toBeOnTheScreen();
  // A sold-out option counts as quantity 0. The required choice is therefore missing until Mild is
  // chosen.
  expect(screen.getByTestId('buttonOK')).toBeDisabled();
  await app.press(row('Mild'));
  expect(screen.getByTestId('buttonOK')).toBeEnabled();
});

test('an extra’s sauce can’t be chosen without its required option', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press(/Backyard BBQ/);
  await app.press('Add Seconds');
  await app.press(row('Riblets'));
  await app.press(row('Coach’s Blend'));
  // The sauce has a required option, so the press opens the options first instead of only checking
  // the sauce.
  expect(app.currentRoute()?.name).toBe('MODIFY_LIST');
  await app.press('buttonCancel');
  // Cancelling the options must also take back the sauce, because otherwise the extra would have a
  // sauce without its required option.
  expect(screen.getByRole('checkbox', { name: 'Coach’s Blend' })).not.toBeChecked();

  await app.press(row('Coach’s Blend'));
  expect(screen.getByTestId('buttonOK')).toBeDisabled();
  await app.press(row('Blazing'));
  // Three levels are confirmed from the inside out: the sauce's option here, then the extra's
  // choices, then the list of extras.
  await app.press('buttonOK');
  expect(screen.getByRole('checkbox', { name: 'Coach’s Blend' })).toBeChecked();
  await app.press('buttonOK');
  await app.press('buttonOK');
  await app.press(/^PDP .+ - \$/);

  const [, extra] = app.read(app.select.bag.items);
  const chosen = extra?.modifierGroups?.flatMap(({ modifiers = [] }) => modifiers) ?? [];
  // The sauce's id has a suffix, so it is found by its beginning.
  expect(modifiersOf(chosen.find(({ productId }) => productId.startsWith('coachs-blend')))).toEqual(['with-blazing']);
});

test('an extra that was removed with the stepper and added again has no sauce', async () => {
  const id = 'riblets-regular';
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ catalog }) {
      const groups = catalog.menuOf('ZAQ').products[id]?.modifiers ?? [];
      // Both maximums have to rise to 2, the group's and the item's. The test needs the row's
      // stepper, which is there only if a customer can take more than one.
      const upToTwo = groups.map(({ modifierItems = [], ...group }) => ({
        ...group,
        maxQuantity: 2,
        modifierItems: modifierItems.map((item) => ({ ...item, maxQuantity: 2 })),
      }));
      catalog.changeProduct(id, { modifiers: upToTwo });
    },
  });
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  await app.press('Add Seconds');
  for (const name of ['Riblets', 'Honey Ember']) await app.press(row(name));
  await app.press('buttonOK');
  // This goes from 1 to 0 and so removes the extra. Its saved sauce has to go with it.
  await app.press('Decrease amount of Riblets');
  // Choosing the extra again opens its choices, where a leftover Honey Ember would still be
  // checked.
  await app.press(row('Riblets'));
  expect(screen.getByRole('checkbox', { name: 'Honey Ember' })).not.toBeChecked();
});

test('a sold-out sauce of an extra can be replaced by another sauce', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press(/Backyard BBQ/);
  await app.press('Add Seconds');
  for (const name of ['Riblets', 'Honey Ember', 'Garlic Butter Parm']) await app.press(row(name));
  await app.press('buttonOK');
  await app.press('buttonOK');
  // The extra now has two saved sauces, as many as it may have, and one of them can't be ordered.
  await act(async () => sellOut(app, 'honey-ember-RG'));

  await app.press('Modify Riblets');
  // The sold-out sauce must not take up one of the two places. If it did, this press would be
  // refused, or Garlic Butter Parm would have to be removed first.
  await app.press(row('Penalty Box'));
  await app.press('buttonOK');
  await app.press(/^PDP .+ - \$/);
  expect(modifiersOf(app.read(app.select.bag.items)[1])).toEqual(['garlic-butter-parm-RG', 'penalty-box-RG']);
});

test('a sauce whose options have all run out can be replaced by another sauce', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press(/Backyard BBQ/);
  await app.press('Add Seconds');
  for (const name of [row('Riblets'), row('Coach’s Blend'), row('Mild'), 'buttonOK']) await app.press(name);
  // The options sell out one after the other, until the chosen sauce has none left that could
  // complete it.
  for (const heat of ['with-mild', 'with-medium', 'with-blazing']) await act(async () => sellOut(app, heat));

  // The first press removes Coach’s Blend. If it opened the sauce's options instead, there would
  // be nothing to choose, and Honey Ember couldn't be reached.
  for (const name of ['Coach’s Blend', 'Honey Ember']) await app.press(row(name));
  for (const name of ['buttonOK', 'buttonOK', /^PDP .+ - \$/]) await app.press(name);
  expect(modifiersOf(app.read(app.select.bag.items)[1])).toEqual(['honey-ember-RG']);
});

test('an extra that was saved without its sold-out cheese stays without cheese when there is cheese again', async () => {
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ catalog }) {
      const { modifiers } = catalog.menuOf('ZAQ').products['rookie-burger'] ?? {};
      // The brownie gets the burger's first modifier group, so that an extra has cheese and other
      // ingredients that can be removed.
      catalog.changeProduct('fudge-brownie', { modifiers: modifiers?.slice(0, 1) });
    },
  });
  // This is a function because each update changes the bag, and an extra read earlier would be out
  // of date.
  const extra = () => app.read(app.select.bag.items)[1];
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger' });
  for (const name of ['Add Sides', row('Fudge Brownie'), 'buttonOK']) await app.press(name);
  await act(async () => sellOut(app, 'with-cheddar'));
  for (const name of ['Modify Fudge Brownie', row('Pickles'), 'buttonOK', /^PDP .+ - \$/]) await app.press(name);
  // Two things are missing for different reasons: the press removed Pickles, which was chosen by
  // default, and cheddar is sold out.
  expect(modifiersOf(extra())).toEqual(['with-double-beef', 'with-potato-bun']);

  const edit = () => app.open('PRODUCT_SINGLE_MODIFY', { id: 'fudge-brownie', lineItemId: extra()?.lineItemId });
  await edit();
  // This edit saves while the cheese is still sold out, and puts Pickles back.
  for (const name of ['modifierProductContainer - Pickles', 'Update Bag']) await app.press(name);
  await act(async () => sellOut(app, 'with-cheddar', true));
  await edit();
  await app.press('Update Bag');
  // Pickles is back, but cheddar isn't, although it is available again. The saved line decides,
  // not the product's default ingredients.
  expect(modifiersOf(extra())).toEqual(['with-double-beef', 'with-pickles', 'with-potato-bun']);
});

test('an extra without its required sauce disables Add only while it is chosen, and its sold-out sizes are not shown', async () => {
  const onModifiersChange = jest.fn();
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before: ({ catalog }) => catalog.setUnavailable('riblets-large'),
  });
  const productId = 'split-decision-platter';
  // The route needs the whole group, so it is read from the store after the menu has loaded. The
  // error below names the cause if the platter has no such group.
  const groups = app.read(app.select.product.filledModifiersWithModifiers(productId));
  const modifierGroup = groups.find(({ displayName }) => displayName === 'Starters');
  if (!modifierGroup) throw new Error('The platter has no starters');
  const params = { productId, modifierGroup, onModifiersChange };

  await app.open('EXTRAS_MODIFIER_MODAL', { ...params, selectedModifiers: [] });
  await app.press(row('Pretzel Bats'));
  await app.press(row('Riblets'));
  expect(screen.getByText('Regular')).toBeOnTheScreen();
  expect(screen.queryByText('Large')).toBeNull();
  await app.press('buttonCancel');
  // Riblets was cancelled and isn't chosen, so its missing sauce doesn't matter and the list can
  // be confirmed.
  expect(screen.getByTestId('buttonOK')).toBeEnabled();
  await app.press('buttonCancel');

  // The second visit starts with riblets that are already chosen but have no sauce, a state that
  // the first visit couldn't reach.
  const selectedModifiers = aSelection(modifierGroup.productGroupId, 'riblets-regular');
  await app.open('EXTRAS_MODIFIER_MODAL', { ...params, selectedModifiers });
  await app.press(row('Pretzel Bats'));
  // Pretzel Bats is complete, but one chosen extra without its sauce is enough to block the whole
  // list.
  expect(screen.getByTestId('buttonOK')).toBeDisabled();
  await app.press(row('Riblets'));
  await app.press(row('Honey Ember'));
  await app.press('buttonOK');
  // The list itself hasn't been confirmed yet. The selection is handed back as soon as the extra's
  // choices are saved.
  expect(lastHandedBack(onModifiersChange)).toEqual(['pretzel-bats', 'riblets-regular']);
  expect(screen.getByTestId('buttonOK')).toBeEnabled();

  expect(screen.queryByText('Choose Sauce')).toBeNull();
  // The sauce sells out while the list is open, so the button and the hint have to change without
  // a press.
  await act(async () => sellOut(app, 'honey-ember-RG'));
  expect(screen.getByTestId('buttonOK')).toBeDisabled();
  expect(screen.getByText('Choose Sauce')).toBeOnTheScreen();
});

test('an extra whose required sauces have all run out can be removed, but not chosen', async () => {
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ catalog }) {
      const [sauces] = catalog.menuOf('ZAQ').products['riblets-regular']?.modifiers ?? [];
      // Honey Ember stays as the only sauce. Together with the minimum of 1 below, selling it out
      // makes the brownie impossible to complete.
      const modifierItems = sauces?.modifierItems?.filter((item) => item.modifierProductId === 'honey-ember-RG');
      if (sauces) catalog.changeProduct('fudge-brownie', { modifiers: [{ ...sauces, minQuantity: 1, modifierItems }] });
    },
  });
  // The row is looked up anew for each check, so the state comes from the latest render.
  const brownie = () => screen.getByRole('checkbox', { name: /^Fudge Brownie/ });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger' });
  for (const name of ['Add Sides', row('Fudge Brownie'), row('Honey Ember'), 'buttonOK']) await app.press(name);
  expect(brownie()).toBeChecked();
  await act(async () => sellOut(app, 'honey-ember-RG'));
  expect(screen.getByText(/Temporarily Unavailable/)).toBeOnTheScreen();

  // The row has to stay pressable while the brownie is chosen, or the customer couldn't get rid of
  // it. It is disabled only once the brownie is removed.
  await app.press(row('Fudge Brownie'));
  expect(brownie()).not.toBeChecked();
  expect(brownie()).toBeDisabled();
});

test('the counts of the condiments start with those in the bag, and can go down to 0', async () => {
  const inBag = ['cruiser-burger', 'salt-packet', 'ketchup-packet'];
  const arrange = ({ add }: { add: (id: string) => void }) => inBag.map((id) => add(id));
  const app = await openScreen('ADD_CONDIMENTS', undefined, { brand: 'Nobix', restaurant: true, arrange });
  // Both packets start at 1, from the bag. Salt goes down to 0, and ketchup goes up to 1 + 2 = 3.
  await app.press(/^condiment subtract - salt-packet/);
  await app.press(/^condiment add - ketchup-packet/);
  await app.press(/^condiment add - ketchup-packet/);
  await app.press('bag-choose-condiments-add-to-bag');
  // `toEqual` would fail on a salt entry with the value 0, so a condiment at 0 must have no entry
  // at all.
  expect(app.read(app.select.bag.condimentsCount)).toEqual({ 'ketchup-packet': 3 });
});

test('names that don’t fit into an analytics parameter are dropped', () => {
  // With a separator after each name, the lengths add up to 42, 84, 116 and 119. The third name is
  // too long, and the last is dropped although it has one letter, because the sum includes the
  // names before it.
  const names = [40, 40, 30, 1].map((length) => 'x'.repeat(length));
  expect(joinForAnalytics(names)).toBe(names.slice(0, 2).join(', '));
});
