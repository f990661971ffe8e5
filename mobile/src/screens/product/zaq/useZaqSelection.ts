import {
  type AnyModifierGroup,
  convertExtraModifiers,
  type SelectedModifierGroup,
  useProductModifiers,
} from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../../../config/navigation/routes';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useSelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isExtrasGroup, isShownAsTiles, isSoldAsSeparateLine } from '../../../utils/product/groupKinds';
import { groupsToChoose } from '../../../utils/product/groupsToChoose';
import { filterSelectedModifiers } from '../../../utils/product/modifierGroups';
import { offeredGroupOf, withExtraSauce } from '../../../utils/product/sauceRules';
import { createRemovalTest } from '../../../utils/product/selectionAvailability';
import { withoutOptionalSoldOut } from '../../../utils/product/soldOutChoices';
import { findUnofferedChoices } from '../shared/unofferedChoices';

export type ZaqSelection = ReturnType<typeof useZaqSelection>;

/** The tiles, the wing chooser and the extras all change the selection through `handler`. */
export function useZaqSelection(productId: string, saved?: SelectedModifierGroup[]) {
  const navigation = useNavigation();
  const products = useAppSelector(select.menu.products);
  const priceLines = useAppSelector(select.menu.priceLines);
  const groups = useAppSelector(select.product.filledModifiers(productId));
  const nestedGroups = useAppSelector(select.product.filledModifiersWithModifiers(productId));
  const { choice, selectedModifiers, onModifiersChange, setToDefault } = useProductModifiers(
    groups,
    saved,
    createRemovalTest(products),
  );
  useIgnoreSecondBackAfterChange(choice);
  const selection = withExtraSauce(selectedModifiers, groups);
  const handler = useSelectionHandler(selection, onModifiersChange);

  const separateLineGroups = nestedGroups.filter(isSoldAsSeparateLine);
  const isSeparateLine = (chosen: SelectedModifierGroup) =>
    separateLineGroups.some(({ productGroupId }) => productGroupId === chosen.productId);
  const chosen = filterSelectedModifiers(selection, nestedGroups);
  const inStock = withoutOptionalSoldOut(productId, chosen, products);
  const extras = convertExtraModifiers(inStock.filter(isSeparateLine), separateLineGroups);

  return {
    handler,
    unofferedChoices: choice && products[productId] ? findUnofferedChoices(choice, groups, products) : [],
    groups,
    inlineGroups: groups.filter(isShownAsTiles),
    extrasGroups: nestedGroups.filter(isExtrasGroup),
    /** The first group whose choices the customer must complete or correct. */
    incompleteGroup: groupsToChoose(groups, selection, products)[0],
    /** For the product's line in the bag. Optional modifiers that have run out are left out. */
    lineGroups: inStock.filter((group) => !isSeparateLine(group)),
    /** Extras, such as drinks, become separate lines of the bag, and cost as much as when ordered alone. */
    extras: priceLines(extras),
    /** Includes sold-out modifiers, because they may be available again next time. */
    favoriteGroups: chosen.filter((group) => !isSeparateLine(group)),

    resetToDefaults: setToDefault,

    openGroup(group: AnyModifierGroup) {
      navigation.navigate(EModalScreens.EXTRAS_MODIFIER_MODAL, {
        productId,
        modifierGroup: offeredGroupOf(group, selection),
        selectedModifiers: selection,
        onModifiersChange: handler.onModifiersChange,
      });
    },
  };
}
