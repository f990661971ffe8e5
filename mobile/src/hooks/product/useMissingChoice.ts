import { type AnyModifierGroup, NO_ITEMS, type RootState, type SelectedModifierGroup } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { groupsToChoose } from '../../utils/product/groupsToChoose';
import { offeredGroupIgnoringRemovedSauces } from '../../utils/product/sauceRules';
import type { ChildSelection } from './useChildProducts';

type Item = { id: string; selectedModifiers: SelectedModifierGroup[] };

const isZaq = isBrandIn(BRAND_IDS.ZAQ);
const isNobix = isBrandIn(BRAND_IDS.Nobix);

const firstGroupToChoose = ({ id, selectedModifiers }: Item, state: RootState) =>
  groupsToChoose(select.product.filledModifiers(id)(state), selectedModifiers, select.menu.products(state))[0];

const requestFor = ({ displayName: groupName }: AnyModifierGroup) =>
  t('menu.productDetails.chooseModifier', { groupName });

/** For example, "Choose Dipping Cups". `undefined` if no choice is missing or invalid. */
export const useMissingChoiceText = (id = '', selectedModifiers: SelectedModifierGroup[] = NO_ITEMS) =>
  useAppSelector((state) => {
    const group = firstGroupToChoose({ id, selectedModifiers }, state);
    return group && requestFor(group);
  });

/** `choose` opens the page for the missing choice. `undefined` if no choice is missing or invalid. */
export function useMissingChoice<Chosen extends Item>(
  items: readonly Chosen[],
  onModifiersChange: (item: Chosen, selection: SelectedModifierGroup[]) => void,
) {
  const navigation = useNavigation();
  const item = useAppSelector((state) => items.find((each) => firstGroupToChoose(each, state)));
  const group = useAppSelector((state) => item && firstGroupToChoose(item, state));
  if (!item || !group) return undefined;

  const { id, selectedModifiers } = item;
  const selection = {
    selectedModifiers,
    onModifiersChange: (changed: SelectedModifierGroup[]) => onModifiersChange(item, changed),
  };
  const choose = () => {
    if (isZaq) {
      const modifierGroup = offeredGroupIgnoringRemovedSauces(group, selectedModifiers);
      navigation.navigate('EXTRAS_MODIFIER_MODAL', { productId: id, modifierGroup, ...selection });
    } else if (isNobix) {
      const item = { selectedProductId: id, preselectedModifiers: selectedModifiers };
      navigation.navigate('PRODUCT_CUSTOMIZE', { ...item, onApply: selection.onModifiersChange });
    } else {
      navigation.navigate('PRODUCT_MODIFY', { id, modifierGroupIds: [group.productGroupId], ...selection });
    }
  };

  return { text: requestFor(group), choose };
}

export function useMissingChoiceOfCombo(
  selection: ChildSelection,
  onModifiersChange: (position: number, selection: SelectedModifierGroup[]) => void,
) {
  const items = selection.flatMap((child, position) =>
    child ? { id: child.productId, selectedModifiers: child.modifierGroups ?? [], position } : [],
  );
  return useMissingChoice(items, ({ position }, groups) => onModifiersChange(position, groups));
}
