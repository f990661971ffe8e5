/*
 * Lists the groups of extras, each as an add button while it is empty and as a set of cards once
 * something is chosen. The choices are read from `handler` on each render, so adding the first
 * extra or removing the last one switches the form by itself. Adding is left to the screen through
 * `onAddPress`, while the cards change or remove their extra through `handler`.
 */
import type { AnyModifierGroup } from '@corvane/core';
import { DetailsHeader, Divider, Icon, UniversalSubheader6 } from '@corvane/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { size, upper } from '../../../../theme/textStyle';
import { chosenModifiersOf } from '../../../../utils/product/changeSelection';
import { useProductDetailHeaders } from '../../shared/useProductDetailHeaders';
import { AddExtrasCard } from './AddExtrasCard';

type Props = {
  groups: readonly AnyModifierGroup[];
  handler: SelectionHandler;
  /**
   * The single product screen passes the same function that its main button uses to open an
   * incomplete group.
   */
  onAddPress: (group: AnyModifierGroup) => void;
};

/**
 * The first match wins, so the order matters: "Drinks and Desserts" becomes DRINKS. The fragments
 * must be in lower case, because they are compared with a lowercased name.
 */
const KIND_WORDS = [
  ['drink', 'DRINKS'],
  ['sauce', 'SAUCES'],
  ['appetizer', 'APPETIZERS'],
  ['dessert', 'DESSERTS'],
  ['flavor', 'FLAVOR'],
] as const;

/**
 * "Dipping Sauces" contains "sauce" and gives SAUCES. A name without any fragment, such as
 * "Fries", gives SIDE, and so does a missing name.
 */
const matchExtrasDisplayName = (groupName = '') =>
  KIND_WORDS.find(([fragment]) => groupName.toLowerCase().includes(fragment))?.[1] ?? 'SIDE';

/** Extras are products that are ordered along with this one, such as sides and drinks. */
export function AddExtrasSection({ groups, handler, onAddPress }: Props) {
  // This hook must stay above the early return, since the number of groups can change between
  // renders.
  const { getExtrasSectionTitleFromOptimizely } = useProductDetailHeaders();
  if (groups.length === 0) return null;

  const title = t('menu.productDetails.add', { itemName: t('menu.productDetails.extrasSectionName') });
  return (
    <View style={styles.section}>
      <DetailsHeader testID="Add Extras Heading" style={styles.title}>
        {getExtrasSectionTitleFromOptimizely(title)}
      </DetailsHeader>
      <Divider />
      {groups.map((group) => (
        <Fragment key={group.productGroupId}>
          <ExtrasOption group={group} handler={handler} onPress={() => onAddPress(group)} />
          <Divider />
        </Fragment>
      ))}
    </View>
  );
}

function ExtrasOption({
  group,
  handler,
  onPress,
}: {
  group: AnyModifierGroup;
  handler: SelectionHandler;
  onPress: () => void;
}) {
  const extras = chosenModifiersOf(handler.modifiers, group.productGroupId);

  if (extras.length === 0) {
    const text = t('menu.productDetails.add', { itemName: group.displayName });
    return (
      <UnderlinedButton text={text} aria-label={text} onPress={onPress} style={styles.add}>
        <Icon name="add" size={14} color="common.black" />
      </UnderlinedButton>
    );
  }

  // Uses the general word for the kind of product, unlike the button of an empty group, which
  // shows the group's own name.
  const text = t('menu.productDetails.addAnotherSide', { displayName: matchExtrasDisplayName(group.displayName) });
  // The product id is the key, so a product may appear only once in a group. Further pieces of it
  // are counted in its `quantity`. A changed size brings a new id and therefore a newly mounted
  // card.
  return (
    <View style={styles.chosen}>
      <View style={styles.groupHeader}>
        <UniversalSubheader6 style={styles.groupName}>{group.displayName}</UniversalSubheader6>
        <UnderlinedButton text={text} aria-label={text} onPress={onPress} />
      </View>
      {extras.map((extra) => (
        <AddExtrasCard key={extra.productId} extra={extra} group={group} handler={handler} />
      ))}
    </View>
  );
}

/**
 * In a reversed row, `flex-end` is the left edge in left-to-right layouts, so the add button's
 * content stays on the left.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: 20 },
  title: { marginTop: 32, marginBottom: 16 },
  add: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 10, height: 56 },
  chosen: { gap: 10, paddingTop: 6, paddingBottom: 20 },
  groupHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  groupName: { ...size(18, 22), ...upper, flexShrink: 1 },
});
