import type { BagLine, ChildLine, FilledModifierGroup, MenuProducts, ModifierGroup, RootState } from '@corvane/core';
import { type App, startApp } from '../../testing/startApp';
import { BRAND_IDS } from '../config/brandIds';
import { productIdsOf } from '../utils/bag/lineContents';

type Part = Pick<ChildLine, 'productId' | 'modifierGroups'>;

/** Says whether a dish can be ordered as it is, only after a change, or not at all. */
type Answer = 'yes' | 'change' | 'no';

const loadRules = () => ({
  ...jest.requireActual<typeof import('../utils/bag/lineProblems')>('../utils/bag/lineProblems'),
  ...jest.requireActual<typeof import('../utils/product/availability')>('../utils/product/availability'),
  ...jest.requireActual<typeof import('../utils/product/soldOutChoices')>('../utils/product/soldOutChoices'),
  ...jest.requireActual<typeof import('../utils/product/groupsToChoose')>('../utils/product/groupsToChoose'),
  ...jest.requireActual<typeof import('../screens/deals/redeem/eligibleItems')>(
    '../screens/deals/redeem/eligibleItems',
  ),
  ...jest.requireActual<typeof import('../screens/bag/bagSelectors')>('../screens/bag/bagSelectors'),
  ...jest.requireActual<typeof import('../screens/bag/changes/bagChanges')>('../screens/bag/changes/bagChanges'),
});

/** Calls the same functions as the places in the app that say whether a dish is sold out. */
function loadPlaces({ brand, select, getState }: App) {
  const rules = loadRules();
  const partsOf = (line: BagLine): Part[] => line.childItems ?? [line];
  const withParts = (line: BagLine, change: (part: Part) => Part['modifierGroups']): BagLine =>
    line.childItems
      ? { ...line, childItems: line.childItems.map((item) => ({ ...item, modifierGroups: change(item) })) }
      : { ...line, modifierGroups: change(line) };

  const stateWith = (products: MenuProducts, ...items: BagLine[]): RootState => {
    const state = getState();
    return { ...state, menu: { ...state.menu, products }, bag: { ...state.bag, items } };
  };

  function tile(id: string, products: MenuProducts): Answer {
    if (!rules.canBeMade(id, products)) return 'no';
    const state = stateWith(products);
    const usual = { productId: id, ...select.product.defaultChoices(id)(state) };
    const addsAtOnce =
      select.product.isQuickAddToBagAvailable(id)(state) && rules.lineAvailabilityOf(usual, products) === 'inStock';
    return addsAtOnce ? 'yes' : 'change';
  }

  /** Also returns the line as the page would save it. */
  function page(line: BagLine, products: MenuProducts): { answer: Answer; saved: BagLine } {
    const { productId: id } = line;
    if (!rules.canBeMade(id, products)) return { answer: 'no', saved: line };

    const state = stateWith(products);
    const dropSoldOut = {
      Mervos: ({ modifierGroups }: Part) => modifierGroups,
      ZAQ: ({ productId, modifierGroups = [] }: Part) =>
        rules.withoutOptionalSoldOut(productId, modifierGroups, products),
      Nobix: ({ modifierGroups = [] }: Part) =>
        line.childItems ? modifierGroups : rules.getAvailableSelectedModifiers(modifierGroups, products),
    }[brand];
    const saved = withParts(line, dropSoldOut);
    const lacksChoice = partsOf(line).some(
      ({ productId, modifierGroups }) =>
        rules.groupsToChoose(select.product.filledModifiers(productId)(state), modifierGroups, products).length > 0,
    );
    // At ZAQ and Nobix, the page of a single dish leaves out what is sold out, without asking for another choice.
    const asksAgain = brand === 'Mervos' || !!line.childItems;
    const needsChange = lacksChoice || (asksAgain && rules.lineAvailabilityOf(saved, products) !== 'inStock');
    return { answer: needsChange ? 'change' : 'yes', saved };
  }

  function bag(line: BagLine, products: MenuProducts): Answer {
    const state = stateWith(products, line);
    if (!rules.canBeSold(state, line)) return 'no';
    return rules.unavailableLines(state).size > 0 ? 'change' : 'yes';
  }

  function checkout(line: BagLine, products: MenuProducts): Answer {
    const state = stateWith(products, line);
    const refusedIds = select.order.unorderableProductIds(state);
    const menu = { products, unavailableIds: rules.findUnavailableIds(refusedIds, [line], { products }) };
    const [change] = rules.collectBagChanges([line], menu, BRAND_IDS[brand]);
    if (change) return change.modifyingEnabled ? 'change' : 'no';
    // If a product were refused without a change, checkout would open the list of changes again and again.
    expect(refusedIds).toEqual([]);
    return 'yes';
  }

  return {
    /** `usual` has the default choices. In `held`, the customer has also chosen the sold-out part, if possible. */
    ask(usual: BagLine, held: BagLine, products: MenuProducts): Answers {
      const { productId: id } = usual;
      const onTile = tile(id, products);
      const onPage = page(usual, products);
      const added = onPage.answer === 'yes' ? onPage.saved : onTile === 'yes' && usual;
      return {
        unchanged: bag(usual, products),
        tile: onTile,
        picker: rules.canBeChosenFrom(products)(products[id]) ? 'yes' : 'no',
        page: onPage.answer,
        ...(added && { bag: bag(added, products), checkout: checkout(added, products) }),
        held: {
          // The bag opens Nobix combos on their review page, which `page` doesn't cover.
          page: brand === 'Nobix' && held.childItems ? bag(held, products) : page(held, products).answer,
          bag: bag(held, products),
          checkout: checkout(held, products),
        },
      };
    },
  };
}

function loadMenu({ core, select, read }: App) {
  const products = read(select.menu.products);
  const lists = read(select.menu.categories).flatMap((category) => [category, ...(category.subcategories ?? [])]);
  const dishes = new Set(lists.flatMap(({ products: listed = [] }) => listed.map(({ id }) => id)));

  /** If the group needs more than its defaults, the first items without modifiers of their own are added. */
  function choiceIn({ productGroupId, minQuantity = 0, modifierItems }: FilledModifierGroup) {
    const defaults = core.collectDefaultProductModifiers(modifierItems);
    const missing = minQuantity - core.sumOf(defaults, ({ quantity }) => quantity);
    const others = modifierItems.filter((item) => !item.defaultQuantity && !item.modifiers?.length);
    const added = others
      .slice(0, Math.max(0, missing))
      .map((item) => ({ productId: item.modifierProductId, quantity: 1 }));
    return { productId: productGroupId, modifiers: [...defaults, ...added] };
  }
  const choicesFor = (id: string) => read(select.product.filledModifiersWithModifiers(id)).map(choiceIn);

  function lineOf(productId: string): BagLine {
    const line = { lineItemId: 101, productId, quantity: 1, price: 1 };
    const { childItems } = read(select.product.defaultChoices(productId));
    if (!childItems) return { ...line, modifierGroups: choicesFor(productId) };
    return { ...line, childItems: childItems.map((item) => ({ ...item, modifierGroups: choicesFor(item.productId) })) };
  }

  const itemsOf = (id: string) =>
    (products[id]?.modifiers ?? []).flatMap(({ productGroupId, maxQuantity, modifierItems = [] }) =>
      modifierItems
        // An ingredient can have levels, such as "extra". Testing the first one is enough.
        .flatMap((item) => [...(item.modifierItems ?? []).slice(0, 1), item])
        .map((item) => ({ ...item, groupId: productGroupId, isOnlyChoice: maxQuantity === 1 })),
    );

  /** Lists everything that can be sold out: the dish, its items, and what can be chosen for them. */
  function partsOf(dish: string): string[] {
    const items = core.getFlatProducts(products[dish]?.childProducts).map(({ id }) => id);
    const all = [dish, ...items].flatMap((id) => [id, ...itemsOf(id).map((item) => item.modifierProductId)]);
    return [...new Set(all)];
  }

  /** Returns a line with this part chosen, if it can be chosen. */
  function lineWith(dish: string, part: string): BagLine {
    const line = lineOf(dish);
    const slots = products[line.productId]?.childProducts ?? [];
    const chooseIn = <Owner extends Part>(owner: Owner): Owner => {
      const item = itemsOf(owner.productId).find(({ modifierProductId }) => modifierProductId === part);
      // An ingredient with levels can't be chosen itself, only one of its levels.
      if (!item || item.modifierItems?.length) return owner;
      const modifierGroups = owner.modifierGroups?.map((group) => {
        if (group.productId !== item.groupId) return group;
        const others = (group.modifiers ?? []).filter(({ productId }) => !item.isOnlyChoice && productId !== part);
        return { ...group, modifiers: [...others, { productId: part, quantity: 1 }] };
      });
      return { ...owner, modifierGroups };
    };
    if (!line.childItems) return chooseIn(line);
    const slot = slots.findIndex((each) => core.getFlatProducts([each]).some(({ id }) => id === part));
    const childItems = line.childItems.map((item, position) =>
      position === slot && item.productId !== part
        ? { ...item, productId: part, modifierGroups: choicesFor(part) }
        : chooseIn(item),
    );
    return { ...line, childItems };
  }

  /** True if the dish can't be made without this part, whatever the customer chooses. */
  function needs(dish: string, part: string): boolean {
    const { modifiers = [], childProducts = [] } = products[dish] ?? {};
    const isShort = ({ minQuantity = 0, modifierItems = [] }: ModifierGroup) => {
      const others = modifierItems.filter((item) => item.modifierProductId !== part);
      const isFixed = modifierItems.some((item) => item.modifierProductId === part && item.minQuantity);
      const unitsLeft = core.sumOf(others, ({ maxQuantity = Infinity }) => maxQuantity);
      return isFixed || (others.length < modifierItems.length && unitsLeft < minQuantity);
    };
    return (
      dish === part ||
      modifiers.some(isShort) ||
      childProducts.some((slot) => core.getFlatProducts([slot]).every(({ id }) => needs(id, part)))
    );
  }

  return {
    products,
    needs,
    lineOf,
    lineWith,
    shortages: () => [...dishes].flatMap((dish) => partsOf(dish).map((part) => ({ dish, part }))),
  };
}

type Answers = {
  /** What the bag says about the dish with its default choices. */
  unchanged: Answer;
  /** What the tile of the dish says to a customer who hasn't chosen it yet. */
  tile: Answer;
  picker: Answer;
  page: Answer;
  /** What the bag says about the line that the page, or else the tile, adds. */
  bag?: Answer;
  checkout?: Answer;
  /** What the places say to a customer who already has the dish with the sold-out part in the bag. */
  held: Record<'page' | 'bag' | 'checkout', Answer>;
};

function agree({ tile, picker, page, bag = 'yes', checkout = 'yes', held }: Answers): boolean {
  const isGone = [tile, picker, page].filter((answer) => answer === 'no').length;
  return (
    (isGone === 0 || isGone === 3) &&
    !(tile === 'yes' && page !== 'yes') &&
    [bag, checkout].every((answer) => answer === 'yes') &&
    held.bag === held.checkout &&
    // Only compare the answer "no". Where the bag asks for a change, the page may already have made it.
    (held.bag === 'no') === (held.page === 'no')
  );
}

/** The cases in which the places differ on purpose, by reason. */
const INTENDED_DIFFERENCES = {
  'Checkout leaves out an extra and says so. The bag, where there is time to choose, asks for another.': {
    brands: ['Mervos', 'ZAQ'],
    covers: ({ held }: Answers) => held.bag === 'change' && held.checkout === 'yes',
  },
  'Over checkout, a combo that has lost an item can only be removed. The bag also lets the customer replace the item.':
    {
      brands: ['Nobix'],
      covers: ({ held }: Answers) => held.bag === 'change' && held.checkout === 'no',
    },
};

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a sold-out part only blocks what needs it, and every page says the same',
  async (brand) => {
    const app = await startApp({ brand, restaurant: true });
    const kitchen = loadMenu(app);
    const places = loadPlaces(app);
    const wanted = Object.entries(INTENDED_DIFFERENCES).filter(([, { brands }]) => brands.includes(brand));
    const reasonsMet = new Set<string>();
    const disagreements: string[] = [];
    const wrong: string[] = [];

    for (const { dish, part } of kitchen.shortages()) {
      const products = { ...kitchen.products, [part]: { ...kitchen.products[part], id: part, isAvailable: false } };
      const usual = kitchen.lineOf(dish);
      const answers = places.ask(usual, kitchen.lineWith(dish, part), products);

      const isNeeded = kitchen.needs(dish, part);
      const isUsed = isNeeded || productIdsOf(usual).includes(part);
      if ((answers.tile === 'no') !== isNeeded || (answers.unchanged !== 'yes') !== isUsed) {
        wrong.push(`${dish} without ${part}: ${JSON.stringify(answers)}`);
      }
      if (agree(answers)) continue;
      const [reason] = wanted.find(([, { covers }]) => covers(answers)) ?? [];
      if (reason) reasonsMet.add(reason);
      else disagreements.push(`${dish} without ${part}: ${JSON.stringify(answers)}`);
    }

    expect(wrong).toEqual([]);
    expect(disagreements).toEqual([]);
    expect([...reasonsMet].sort()).toEqual(wanted.map(([reason]) => reason).sort());
  },
);
