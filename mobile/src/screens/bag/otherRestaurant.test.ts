/*
 * Fills a bag at one restaurant, switches to another that sells some dishes differently, and
 * checks what each card says. The rows per brand drive the whole test: they are what gets ordered,
 * the text to expect and the presses that repair a line. Switching back must restore the bag
 * exactly. At the end, the bag is repaired at the other restaurant and has to reach checkout.
 */
import { getFlatProducts, type NewBagLine } from '@corvane/core';
import { act, screen, within } from '@testing-library/react-native';
import { openBag, textOfTestId } from '../../../testing/openBag';
import type { App } from '../../../testing/startApp';
import { withModifier } from '../../../testing/withModifier';

const FIRST = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };
/** Another restaurant of each brand, where some dishes differ. */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

/**
 * The test compares rows with this constant and the next by identity, so a row has to use the
 * constant itself and not an equal pattern.
 */
const GONE = /Remove this item/;
/**
 * Matches a card whose text has neither "Unavailable" nor "Choose". "Bacon Unavailable" fails, for
 * example.
 */
const ORDERABLE = /^(?!.*(Unavailable|Choose))/;

/** `says` is the bag's text at the other restaurant. `presses` make the dish orderable there. */
type Row = [food: string, says: RegExp, presses?: string[]];

/**
 * A food is a product id, optionally followed by " + ", a choice and its quantity. A product may
 * appear once per brand, because cardOf looks a card up by product id and would find the first one
 * twice.
 */
const ROWS: Record<keyof typeof FIRST, Row[]> = {
  Mervos: [
    ['woodland-melt', GONE],
    ['corkscrew-fries-large', GONE],
    // At the other restaurant, this dish comes with bacon.
    ['hearth-classic', ORDERABLE],
    ['porch-pulled-pork', /Pickles Unavailable/],
    ['sunday-chicken + with-bacon', /Bacon Unavailable/],
    ['cheddar-hearth + with-bacon 2', /Bacon \(2\) Unavailable/],
    ['cheddar-hearth-meal-medium + onion-hoops-medium', /Onion Hoops Unavailable/],
    ['hot-honey-chicken-meal-medium', /Choose Dessert/],
    // The other restaurant lists this meal's drink before its side. The meal can still be ordered.
    ['turkey-trail-club-meal-medium', ORDERABLE],
  ],
  ZAQ: [
    ['red-card-burger', GONE],
    ['rookie-burger', ORDERABLE],
    ['fast-break-chicken', /Pickles Unavailable/],
    ['halftime-wrap + with-bacon', /Bacon Unavailable/],
    ['outfield-burger + with-bacon 2', /Bacon \(2\) Unavailable/],
    ['title-game-bundle + onion-hoops-regular', /Onion Hoops Unavailable/],
    ['fast-break-bundle + potato-puffs-regular', /Choose Dessert/],
    ['hat-trick-bundle + potato-puffs-regular', ORDERABLE],
  ],
  Nobix: [
    ['coastal-burger', GONE],
    ['potato-pops-large', GONE],
    ['cruiser-burger', /Comes with Bacon here/],
    ['crispy-coupe + add-bacon', /Bacon Unavailable/],
    ['redline-burger + add-extra-bacon', /Extra Bacon Unavailable/],
    ['garage-burger + with-ranch-cup 2', /Ranch Cup \(2\) Unavailable/],
    // At the other restaurant, this dish comes without onions anyway.
    ['bacon-roadster + no-onions', ORDERABLE, []],
    [
      'double-cruiser-combo-medium + onion-hoops-medium',
      /Onion Hoops Unavailable/,
      ['replace-Side', 'container - Shoestring Fries', 'PDP Save'],
    ],
    ['crispy-coupe-combo-medium', /Choose Treat/, ['replace-Treat', 'container - Soft-Serve Cone', 'PDP Save']],
    ['bacon-roadster-combo-medium', ORDERABLE],
  ],
};

/** Adds the dish in `food` to the bag, with its default choices and the one after the "+". */
function order(app: App, food: string) {
  const { read, select } = app;
  // "cheddar-hearth + with-bacon 2" gives the product "cheddar-hearth", the id "with-bacon" and
  // the quantity "2". Without a "+", the id is empty and the default choices stay as they are.
  const [productId = '', choice = ''] = food.split(' + ');
  const [id = '', quantity = 1] = choice.split(' ');
  const { modifierGroups = [], childItems } = read(select.product.defaultChoices(productId));
  const line: NewBagLine = { productId, price: 0, quantity: 1, modifierGroups, childItems };

  if (childItems) {
    // The product's slots and the default child items are matched by position. The chosen item
    // replaces the default in a slot that offers it, and the other slots keep theirs.
    const slots = read(select.menu.products)[productId]?.childProducts ?? [];
    const isOffered = (position: number) => getFlatProducts([slots[position] ?? {}]).some((item) => item.id === id);
    const item = { productId: id, modifierGroups: read(select.product.defaultChoices(id)).modifierGroups };
    line.childItems = childItems.map((usual, position) => ({ ...usual, ...(isOffered(position) && item) }));
  } else if (id) {
    const [group] = withModifier(app, productId, id).modifierGroups ?? [];
    // The default choices of the same group are kept and the new one is added to them. Replacing
    // the group outright would drop what the dish comes with.
    const usual = modifierGroups.find((chosen) => chosen.productId === group?.productId)?.modifiers ?? [];
    const added = (group?.modifiers ?? []).map((modifier) => ({ ...modifier, quantity: Number(quantity) }));
    const others = modifierGroups.filter((chosen) => chosen.productId !== group?.productId);
    line.modifierGroups = [...others, { productId: group?.productId ?? '', modifiers: [...usual, ...added] }];
  }
  // The price of 0 above is a placeholder. The line that goes into the bag comes out of
  // priceLines.
  app.add(productId, read(select.menu.priceLines)([line])[0]);
}

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: the bag says what another restaurant sells differently, and nothing has changed at the first one',
  async (brand) => {
    const rows = ROWS[brand];
    const bag = await openBag({ brand }, (app) => {
      for (const [food] of rows) order(app, food);
    });
    // Takes the stored lines and the total on screen together, so that a difference in either one
    // fails the comparison below.
    const held = () => ({ lines: bag.read(bag.select.bag.items), total: textOfTestId('totalAmount') });

    async function pick(restaurants: typeof FIRST) {
      await act(() => bag.pickRestaurant(restaurants[brand]));
      await bag.idle();
    }
    // Relies on the screen showing the cards in the order of validBagItems. The card is two levels
    // above the container with the test id. A dish that isn't in the bag has position -1, which
    // finds no container and throws.
    function cardOf(food: string) {
      const dishes = bag.read(bag.select.bag.validBagItems).map(({ productId }) => productId);
      const position = dishes.indexOf(food.split(' ')[0] ?? '');
      const card = screen.getAllByTestId('bagItemContainer')[position]?.parent?.parent;
      if (!card) throw new Error(`The bag shows no ${food}`);
      return card;
    }
    async function pressOnCard(food: string, name: RegExp) {
      await bag.user.press(within(cardOf(food)).getByText(name));
      await bag.idle();
    }

    // The snapshot is taken before the first switch, and the bag must equal it after coming back.
    const before = held();
    await pick(OTHER);
    for (const [food, says] of rows) expect(cardOf(food)).toHaveTextContent(says);
    // Checkout is blocked as long as the bag has lines that can't be ordered here.
    expect(screen.getByTestId('CheckoutButton')).toBeDisabled();
    await pick(FIRST);
    expect(held()).toEqual(before);

    await pick(OTHER);
    // Dishes that can't be had here are removed, since modifying them wouldn't help.
    for (const [food, says] of rows) if (says === GONE) await pressOnCard(food, /^remove$/i);
    // An orderable row without presses is left alone. For other rows, missing presses mean an
    // empty list: the dish is opened and saved without choosing anything. The row with "no-onions"
    // is orderable but has an explicit empty list, so it is edited too.
    for (const [food, says, presses = says === ORDERABLE ? undefined : []] of rows) {
      if (says === GONE || !presses) continue;
      await pressOnCard(food, /^(modify|customize)$/i);
      for (const control of [...presses, /^update bag$/i]) await bag.press(control);
    }
    // Editing the other dishes has not removed the wish for no onions.
    await pick(FIRST);
    for (const [food] of rows) if (food.endsWith('no-onions')) expect(cardOf(food)).toHaveTextContent(/No Onions/);
    await pick(OTHER);
    await bag.press('CheckoutButton');
    expect(bag.route()).toBe('CHECKOUT');
    // Compares the whole list, so a second pricing would fail the test as well.
    expect(bag.pricings()).toEqual([200]);
  },
  180_000,
);
