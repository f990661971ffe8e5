import type { RootState, SelectedModifierGroup } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { missingGroupsOf } from '../../utils/product/pageRules';
import { offeredItemsOf } from '../../utils/product/sauceRules';
import { firstUnmetGroup, inlineGroupsOf } from '../../utils/product/selectionRules';

type Item = { id: string; selectedModifiers: SelectedModifierGroup[] };

const isZaq = isBrandIn(BRAND_IDS.ZAQ);

function unmetGroupOf({ id, selectedModifiers }: Item, state: RootState) {
  const groups = select.product.filledModifiers(id)(state);
  return isZaq
    ? firstUnmetGroup(inlineGroupsOf(groups), selectedModifiers, select.menu.products(state))
    : missingGroupsOf(groups, selectedModifiers)[0];
}

/** Wings cannot be ordered without a sauce. This gives the first such choice that one of these items still lacks. */
export function useMissingChoice<Chosen extends Item>(
  items: readonly Chosen[],
  onModifiersChange: (item: Chosen, selection: SelectedModifierGroup[]) => void,
) {
  const navigation = useNavigation();
  const item = useAppSelector((state) => items.find((each) => unmetGroupOf(each, state)));
  const group = useAppSelector((state) => item && unmetGroupOf(item, state));
  if (!item || !group) return undefined;

  const { id, selectedModifiers } = item;
  const selection = {
    selectedModifiers,
    onModifiersChange: (changed: SelectedModifierGroup[]) => onModifiersChange(item, changed),
  };
  const choose = () => {
    if (isZaq) {
      const modifierGroup = offeredItemsOf(group, selectedModifiers);
      navigation.navigate('EXTRAS_MODIFIER_MODAL', { productId: id, modifierGroup, ...selection });
    } else {
      navigation.navigate('PRODUCT_MODIFY', { id, modifierGroupIds: [group.productGroupId], ...selection });
    }
  };

  return { groupName: group.displayName, choose };
}
