/*
 * Shows a collapsible block in which the customer picks one wing type and one crispiness.
 * `choiceOf` turns each group into a name for the header and the props for a row, reading the
 * current choice from `handler`. A press writes the new choice back through `handler`, and the
 * next render derives both again. Only the expanded state is kept here.
 */
import {
  type AnyModifierGroup,
  ECrispyTypes,
  EModifierGroupType,
  EWingTypes,
  type FilledModifierItem,
  needsAChoice,
} from '@corvane/core';
import {
  Divider,
  Icon,
  LARGEST_SCALE_OF_NAMES,
  LargestTextScale,
  ParagraphHint,
  Text,
  Touchable,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleCustomWingAnalytics } from '../../../analytics/events/modifications';
import type { SelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { t } from '../../../locales/t';
import { capitalized, font, size } from '../../../theme/textStyle';
import { withOnlyChoice } from '../../../utils/product/changeSelection';
import { WingOptionRow } from './selectorRows';

type Props = { groups: readonly AnyModifierGroup[]; handler: SelectionHandler };

/** For the wing type and the crispiness. While collapsed, only shows the current choice. */
export function WingChooser({ groups, handler }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);

  /** `plainName` is the name of the standard item, such as "Regular". */
  function choiceOf(type: EModifierGroupType, plainName: string) {
    const group = groups.find(({ modifierGroupType }) => modifierGroupType === type);
    const items = group?.modifierItems?.filter(({ isAvailable }) => isAvailable) ?? [];
    // A single available item leaves nothing to choose, so a group with two items of which one is
    // sold out gets neither a row nor a place in the header.
    if (!group || items.length < 2) return undefined;

    const { productGroupId: groupId, displayName: groupName } = group;
    // A group that needs a choice has no default, so nothing is shown as chosen until the customer
    // picks an item.
    const defaultName = needsAChoice(group) ? undefined : plainName;
    // Without a saved choice, the default item is shown as chosen although `handler` holds nothing
    // for it.
    const chosen =
      items.find((item) => handler.getItemSelectionStatus(groupId, item.modifierProductId).isSelected) ??
      items.find(({ displayName }) => displayName === defaultName);
    // The two flags differ when the group needs a choice. "Regular" is then still plain for
    // analytics, but it isn't the default, so it is saved like any other item.
    function onPress(item: FilledModifierItem) {
      const isPlain = item.displayName === plainName;
      const isDefault = item.displayName === defaultName;
      handleCustomWingAnalytics(`${groupName} - ${item.displayName}`, !isPlain);
      // The customer gets the default item anyway, so don't save it as a choice.
      handler.onModifiersChange(withOnlyChoice(handler.modifiers, groupId, isDefault ? undefined : item));
    }
    return { name: chosen?.displayName ?? defaultName, row: { items, chosenId: chosen?.modifierProductId, onPress } };
  }

  const wings = choiceOf(EModifierGroupType.WINGTYPE, EWingTypes.MIXED);
  const crispiness = choiceOf(EModifierGroupType.CRISPYTYPE, ECrispyTypes.REGULAR);
  // Returning early is possible only below `useState`, because hooks must run in the same order on
  // each render.
  if (!wings && !crispiness) return null;

  // Changes the header text only. The row gets its items with their own names.
  const crispyName =
    crispiness?.name === ECrispyTypes.REGULAR ? t('menu.productDetails.regularCrispy') : crispiness?.name;

  // The header skips a name that is undefined, so one remaining choice appears without a comma.
  return (
    <View style={styles.block}>
      <Divider />
      <Touchable aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} style={styles.header}>
        <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
          <Text style={styles.title}>{t('menu.productDetails.customizeWings')}</Text>
          <ParagraphHint style={styles.summary}>{[wings?.name, crispyName].filter(Boolean).join(', ')}</ParagraphHint>
        </LargestTextScale>
        <Icon name={isExpanded ? 'expand_less' : 'expand_more'} size={12} color="common.black" />
      </Touchable>
      {isExpanded ? (
        <View style={styles.rows}>
          {wings ? <WingOptionRow label={t('menu.productDetails.groupSelectors.wingSelector')} {...wings.row} /> : null}
          {crispiness ? (
            <WingOptionRow label={t('menu.productDetails.groupSelectors.crispy')} {...crispiness.row} />
          ) : null}
        </View>
      ) : null}
      <Divider />
    </View>
  );
}

/**
 * The title can shrink, while the summary keeps at least a quarter of the header's width. The
 * negative margin takes back 10 of the header's 20 points of bottom padding, so the rows start 10
 * points below its content.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginTop: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 20 },
  title: { ...font('header'), ...size(21, 22), flexShrink: 1 },
  summary: { ...capitalized, flex: 1, minWidth: '25%', textAlign: 'right' },
  rows: { gap: 6, marginTop: -10, marginBottom: 24 },
});
