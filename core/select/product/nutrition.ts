import { SODIUM_STRING } from '../../domain/constants/nutrition';
import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { MenuProduct } from '../../domain/records/menu';
import { retrieveSelectedNutrientData, sodiumOf } from '../../rules/menu/nutrition';
import { createAllItemsCollection, isChosenByDefault } from '../../rules/modifiers/collections';
import { sumOf } from '../../rules/values/lists';
import { derive, memoizeByArguments, memoizeByList } from '../derive';
import { products } from '../menu';
import { byId } from './lookups';

type ProductEntry = { id?: string } | null | undefined;
type ProductSection = { title?: string; data?: readonly (ProductEntry | ProductEntry[])[] };

const sodiumFactOf = (product?: Partial<MenuProduct>) =>
  retrieveSelectedNutrientData(product?.nutritionData?.nutritionalFacts, SODIUM_STRING);

export const nutritionDataById = memoizeByArguments((id?: string) =>
  derive([byId(id)], ({ displayName, nutritionData }) => ({ name: displayName, nutritionData })),
);

export const sodiumDataById = memoizeByArguments((id?: string) => derive([byId(id)], sodiumFactOf));

/** In milligrams. */
export const defaultModifiersSodiumCountById = memoizeByArguments((id?: string) =>
  derive([byId(id), products], ({ modifiers }, menu) =>
    sumOf(
      createAllItemsCollection(modifiers).filter(isChosenByDefault),
      ({ modifierProductId, defaultQuantity = 0 }) => sodiumOf(menu[modifierProductId]) * defaultQuantity,
    ),
  ),
);

/** In milligrams. */
export const sodiumContentWithSelectedModifiersById = (id?: string, selection: readonly SelectedModifierGroup[] = []) =>
  derive([byId(id), defaultModifiersSodiumCountById(id), products], (product, ofDefaults, menu) => {
    const ofChosen = sumOf(
      selection.flatMap(({ modifiers }) => modifiers ?? []),
      ({ productId, quantity = 0 }) => Math.trunc(sodiumOf(menu[productId])) * quantity,
    );
    // The product's own value includes the default modifiers. Those that the customer has kept would count twice.
    return Math.trunc(sodiumOf(product)) - ofDefaults + ofChosen;
  });

/** A list with an entry for each product, such as `{ name: 'Sodium', value: '450 mg' }`. `undefined`: unknown. */
export const categoryProductsSodiumContent = memoizeByList(
  (section: ProductSection) => section.title,
  (sections) =>
    derive([products], (menu) =>
      sections.flatMap(({ data = [] }) => data.flat()).map((entry) => sodiumFactOf(menu[entry?.id ?? ''])),
    ),
);
