import { EProductKind, type SelectedModifierGroup } from '@corvane/core';
import { Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logModifierSelections } from '../../../analytics/events/modifications';
import { EProductModifierAction } from '../../../analytics/vocabulary/parameterValues';
import { explainPress, showChangesSaved } from '../../../components/notices/notices';
import { isBrandIn } from '../../../config/brand';
import { LOG_ANALYTICS_ON_SELECTIONS_MODIFICATIONS } from '../../../config/features/analytics';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { upper } from '../../../theme/textStyle';
import { displayedItemPrice } from '../../../utils/product/choicePrices';
import {
  canChooseSeveral,
  outcomeOfPressCheckingMinimum,
  quantityOf,
  stepperState,
} from '../../../utils/product/groupPress';
import { modifierNamesIn } from '../list/analyticsNames';
import { ModifierFrame, ModifierSectionList } from '../list/ModifierFrame';
import { ModifierRow } from '../list/ModifierRow';
import { type GroupSection, useGroupSections } from '../list/useGroupSections';
import { useModifyTitle } from '../list/useModifyTitle';
import { useRowActions, useWorkingSelection } from '../list/useWorkingSelection';

/** Includes defaults that the customer hasn't changed. */
function logSelection(selection: SelectedModifierGroup[], groups: GroupSection['title'][]) {
  for (const action of [EProductModifierAction.ADD, EProductModifierAction.REMOVE]) {
    for (const group of groups) {
      const names = modifierNamesIn(selection, group, ({ quantity }) => {
        const isChosen = quantity > 0;
        return action === EProductModifierAction.ADD ? isChosen : !isChosen;
      });
      if (names.length > 0) logModifierSelections(group.name, names.join(', '), action);
    }
  }
}

export function ProductModifyScreen({ route: { params } }: ScreenProps<'PRODUCT_MODIFY'>) {
  const { id, modifiersTitle, shouldHideSectionHeaders, checkmarkColors, activeActionItemStyle } = params;
  const { productKind, modifiers } = useAppSelector(select.product.byId(id));
  const sections = useGroupSections(id, params.selectedModifiers, params.modifierGroupIds);
  const groups = sections.map(({ title }) => title);
  const handler = useWorkingSelection(params.selectedModifiers, groups);
  const selection = handler.modifiers;
  useModifyTitle(modifiersTitle === EProductKind.SIDE ? t('menu.productDetails.sauce') : modifiersTitle, params.title);

  const actions = useRowActions(handler, (item, group, units) => {
    const outcome = outcomeOfPressCheckingMinimum(selection, group, item, { hasStepper: true });
    explainPress(outcome, group, item.displayName);
    applyModifierPress(handler, outcome, group, item, units);
  });

  function save() {
    params.onModifiersChange(selection);
    showChangesSaved(productKind);
    if (isBrandIn(LOG_ANALYTICS_ON_SELECTIONS_MODIFICATIONS)) logSelection(selection, groups);
  }

  return (
    <ModifierFrame onConfirm={save}>
      <ModifierSectionList
        sections={sections}
        renderHeader={({ name }) =>
          shouldHideSectionHeaders ? null : (
            <Text role="heading" testID={name} style={styles.header}>
              {name}
            </Text>
          )
        }
        renderRow={(item, group) => {
          const hasStepper = canChooseSeveral(group, item) && item.isAvailable;
          return (
            <ModifierRow
              item={item}
              group={group}
              quantity={quantityOf(selection, group, item)}
              price={displayedItemPrice(modifiers, selection, group.productGroupId, item)}
              actions={actions}
              soldOutNote={item.isAvailable ? undefined : 'strip'}
              checkmarkColors={checkmarkColors}
              activeActionItemStyle={activeActionItemStyle}
              {...(hasStepper ? stepperState(selection, group, item, { keepsMinimum: true }) : undefined)}
            />
          );
        }}
      />
    </ModifierFrame>
  );
}

const styles = StyleSheet.create({
  header: { fontSize: 20, paddingTop: 14, paddingBottom: 9, ...upper, ...brandedCommonStyle.modifySectionHeader },
});
