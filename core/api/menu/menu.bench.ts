import { bench, printMeasurement } from '../../../bench/bench';
import { EModifierGroupType } from '../../domain/enums/modifiers';
import { EOfferType } from '../../domain/enums/offers';
import type { MenuCategory, MenuResponse, ModifierGroup, StoredMenu } from '../../domain/records/menu';
import { coreSelect } from '../../select/coreSelect';
import { createServedMenuSelectors } from '../../select/servedMenu';
import { setSearchValue } from '../../store/actions/geolocation';
import { aProduct, productsOf } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { parseResponseBody } from '../client/responseParsers';
import { mapAutoDiscountsOnMenu } from './mapAutoDiscountsOnMenu';

const times = <Item>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));

const modifierProducts = times(60, (index) => aProduct({ id: `modifier-${index}`, displayName: `Modifier ${index}` }));

const aModifierGroup = (group: number): ModifierGroup => ({
  productGroupId: `group-${group}`,
  modifierGroupType: EModifierGroupType.MODIFICATIONS,
  minQuantity: 0,
  maxQuantity: 10,
  modifierItems: times(10, (item) => ({
    modifierProductId: `modifier-${group * 10 + item}`,
    price: 0.5,
    defaultQuantity: item < 2 ? 1 : 0,
    minQuantity: 0,
    maxQuantity: 2,
  })),
});

const dishes = times(400, (index) =>
  aProduct({ id: `dish-${index}`, categoryIds: [`category-${index % 20}`], modifiers: times(6, aModifierGroup) }),
);

const categories = times(
  20,
  (index): MenuCategory => ({
    id: `category-${index}`,
    categoryId: `category-${index}`,
    categoryName: `Category ${index}`,
    isAvailable: true,
    products: dishes.filter((_, dish) => dish % 20 === index).map(({ id }) => ({ id, isVisible: true })),
  }),
);

const answer = JSON.stringify({ products: productsOf(...dishes, ...modifierProducts), categories });
const halfPrice = {
  type: EOfferType.PERCENT,
  applicability: { percent: 50, eligibleIds: dishes.map(({ id }) => ({ menuId: id })) },
};

const { menu, product } = coreSelect;
const served = createServedMenuSelectors(() => new Date().toISOString());
const menuScreenSelectors = [
  served.menuListFilteredInvisibleItems,
  menu.topPicksFilteredInvisibleItems,
  served.categoriesByParentIdFiltered('category-0'),
  menu.badges('PRODUCTS'),
  ...dishes
    .slice(0, 20)
    .flatMap(({ id }) => [
      product.byId(id),
      product.imageById(id),
      product.basePriceAndCalories(id),
      product.isQuickAddToBagAvailable(id),
    ]),
];

const { dispatch, getState, slices } = createTestStore();
const readMenuScreen = () => menuScreenSelectors.map((selector) => selector(getState()));

function mapMenu(): StoredMenu {
  const { products, ...rest }: MenuResponse = JSON.parse(answer);
  return { ...rest, products: mapAutoDiscountsOnMenu(products, [halfPrice]) };
}

const readMenu = (sent: unknown) => parseResponseBody({ url: '/menu/products' }, sent);
const sent: unknown = JSON.parse(answer);
const sentWithNumbers: unknown = JSON.parse(answer.replace(/"[a-z]+-(\d+)"(?!:)/g, '$1'));
bench('menu of 400 products with 60 modifiers each: its shape', { targetMs: 15 }, () => readMenu(sent));
bench('the same menu, with its ids as numbers: its shape', { targetMs: 45 }, () => readMenu(sentWithNumbers));

bench('menu of 400 products with 60 modifiers each: read and map', { targetMs: 60 }, mapMenu);

bench('menu of 400 products with 60 modifiers each: read, map, store, first screen', { targetMs: 60 }, () => {
  dispatch(slices.menu.actions.setMenu(mapMenu()));
  readMenuScreen();
});

const unrelatedAction = () => dispatch(setSearchValue({ searchValue: String(Math.random()) }));

bench('menu screen: an unrelated action and all its selectors', { targetMs: 1 }, () => {
  unrelatedAction();
  readMenuScreen();
});

printMeasurement('menu screen: new selector results after an unrelated action', () => {
  const before = readMenuScreen();
  unrelatedAction();
  const changed = readMenuScreen().filter((result, index) => result !== before[index]);
  return `${changed.length} of ${before.length} (target 0)`;
});
