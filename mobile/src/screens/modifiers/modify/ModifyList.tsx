/*
 * Lets the customer change the options of one modifier in a working copy and hands the result back
 * only on confirm. The selection in the route params fills the copy, in which sold-out items count
 * as 0. Presses go through `useRowActions` into the copy, and quantities, prices and the confirm
 * button are derived from it again on each render.
 */
import { EActiveElement, UniversalSubheader6 } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { showChangesSaved } from '../../../components/notices/notices';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { size, upper } from '../../../theme/textStyle';
import { displayedItemPrice } from '../../../utils/product/choicePrices';
import {
  canChooseSeveral,
  hasRadioButtons,
  outcomeOfPressIgnoringMinimum,
  quantityOf,
  stepperState,
} from '../../../utils/product/groupPress';
import { getMissingRequiredModifierGroups } from '../../../utils/product/groupsToChoose';
import { ModifierFrame, ModifierSectionList } from '../list/ModifierFrame';
import { ModifierRow } from '../list/ModifierRow';
import { useGroupSections } from '../list/useGroupSections';
import { useModifyTitle } from '../list/useModifyTitle';
import { useRowActions, useWorkingSelection } from '../list/useWorkingSelection';

/** The options of one modifier, such as a sauce. `ModifyModifierList` can also change the modifier's size. */
export function ModifyList({ route: { params } }: ScreenProps<'MODIFY_LIST'>) {
  const { displayName, modifiers } = useAppSelector(select.product.byId(params.id));
  // The sections are built from the selection in the params, not from the working copy, which
  // can't exist yet: it needs these groups to find sold-out items.
  const sections = useGroupSections(params.id, params.selectedModifiers, params.modifierGroupIds);
  const groups = sections.map(({ title }) => title);
  const handler = useWorkingSelection(params.selectedModifiers, groups);
  const selection = handler.modifiers;
  useModifyTitle(displayName, params.title);

  // A sold-out choice is already 0 in `selection`, so a required group that had only this choice
  // is incomplete and blocks the confirm button.
  const { isRequiredSelectionIncomplete } = getMissingRequiredModifierGroups(groups, selection);
  // A press may take a group below its minimum, because the confirm button checks that instead.
  // `units` is 1 if "+" is pressed on an unchosen item, and `undefined` for a press on the row.
  const actions = useRowActions(handler, (item, group, units) =>
    applyModifierPress(
      handler,
      outcomeOfPressIgnoringMinimum(selection, group, item, hasRadioButtons(group)),
      group,
      item,
      units,
    ),
  );

  // The caller learns of the changes only here, so leaving without confirming drops them.
  function save() {
    params.onModifiersChange(selection);
    showChangesSaved(displayName);
  }

  return (
    <ModifierFrame onConfirm={save} isConfirmDisabled={isRequiredSelectionIncomplete}>
      <ModifierSectionList
        sections={sections}
        renderHeader={({ name }) =>
          params.shouldHideSectionHeaders ? null : (
            <UniversalSubheader6 role="heading" testID={name} style={styles.header}>
              {name}
            </UniversalSubheader6>
          )
        }
        renderRow={(item, group) => {
          const isRadio = hasRadioButtons(group);
          // Without a stepper, nothing is spread into the row below. `canIncrease` then stays
          // `undefined`, and `ModifierRow` leaves the stepper out.
          const hasStepper = !isRadio && canChooseSeveral(group, item) && item.isAvailable;
          return (
            <ModifierRow
              item={item}
              group={group}
              quantity={quantityOf(selection, group, item)}
              price={displayedItemPrice(modifiers, selection, group.productGroupId, item)}
              actions={actions}
              type={isRadio ? EActiveElement.radio : EActiveElement.checkbox}
              disabled={
                !item.isAvailable || outcomeOfPressIgnoringMinimum(selection, group, item, isRadio) === 'refuse'
              }
              soldOutNote={item.isAvailable ? undefined : 'line'}
              {...(hasStepper ? stepperState(selection, group, item) : undefined)}
            />
          );
        }}
      />
    </ModifierFrame>
  );
}

const styles = StyleSheet.create({
  header: { ...size(14, 16), ...upper, paddingTop: 14, paddingBottom: 9 },
});
