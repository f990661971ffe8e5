import { filterModifierItemsSoSAware, type RootState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { firstUnmetGroup, inlineGroupsOf } from '../../../utils/product/selectionRules';
import type { DealStepItem } from './dealStepItem';
import type { DealFlow } from './useDealFlow';

function unmetGroupOf({ id, selectedModifiers }: DealStepItem, state: RootState) {
  const groups = isBrandIn(BRAND_IDS.ZAQ) ? inlineGroupsOf(select.product.filledModifiers(id)(state)) : [];
  return firstUnmetGroup(groups, selectedModifiers, select.menu.products(state));
}

/** ZAQ's wings cannot be ordered without a sauce. This gives the first such choice that the step's items still lack. */
export function useMissingChoice({ stepItems, setChoices }: DealFlow) {
  const navigation = useNavigation();
  const item = useAppSelector((state) => stepItems.find((each) => unmetGroupOf(each, state)));
  const group = useAppSelector((state) => item && unmetGroupOf(item, state));
  if (!item || !group) return undefined;

  const { id } = item;
  const choose = () =>
    navigation.navigate('EXTRAS_MODIFIER_MODAL', {
      productId: id,
      // The menu lists each sauce three times, and this keeps the regular one.
      modifierGroup: filterModifierItemsSoSAware(group),
      selectedModifiers: item.selectedModifiers,
      onModifiersChange: (selectedModifiers) =>
        setChoices((held) => held.map((each) => (each.id === id ? { id, selectedModifiers } : each))),
    });

  return { groupName: group.displayName, choose };
}
