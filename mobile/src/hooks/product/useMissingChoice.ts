import type { RootState, SelectedModifierGroup } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { offeredItemsOf } from '../../utils/product/sauceRules';
import { firstUnmetGroup, inlineGroupsOf } from '../../utils/product/selectionRules';

type Item = { id: string; selectedModifiers: SelectedModifierGroup[] };

function unmetGroupOf({ id, selectedModifiers }: Item, state: RootState) {
  const groups = isBrandIn(BRAND_IDS.ZAQ) ? inlineGroupsOf(select.product.filledModifiers(id)(state)) : [];
  return firstUnmetGroup(groups, selectedModifiers, select.menu.products(state));
}

/** ZAQ's wings cannot be ordered without a sauce. This gives the first such choice that one of these items still lacks. */
export function useMissingChoice<Chosen extends Item>(
  items: readonly Chosen[],
  onModifiersChange: (item: Chosen, selection: SelectedModifierGroup[]) => void,
) {
  const navigation = useNavigation();
  const item = useAppSelector((state) => items.find((each) => unmetGroupOf(each, state)));
  const group = useAppSelector((state) => item && unmetGroupOf(item, state));
  if (!item || !group) return undefined;

  const choose = () =>
    navigation.navigate('EXTRAS_MODIFIER_MODAL', {
      productId: item.id,
      modifierGroup: offeredItemsOf(group, item.selectedModifiers),
      selectedModifiers: item.selectedModifiers,
      onModifiersChange: (selection) => onModifiersChange(item, selection),
    });

  return { groupName: group.displayName, choose };
}
