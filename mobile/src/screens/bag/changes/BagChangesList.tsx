/*
 * Renders the changed lines as a scrolling list, with a message on top and, for brands with
 * add-ons, a link that removes all open lines at once. Each row is wrapped so that a marked line
 * can be brought back. The list changes no line itself: it marks lines in the store and passes the
 * callbacks of the screen on to the rows. On opening, it also reports the sold-out dishes and
 * modifiers to analytics.
 */
import type { BagLine } from '@corvane/core';
import { Paragraph, SecondaryLink } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { logCheckoutError } from '../../../analytics/events/checkoutErrors';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../../../analytics/vocabulary/errorValues';
import { isBrandIn } from '../../../config/brand';
import { ADDONS_ENABLED } from '../../../config/features/bag';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { RemovableLine } from '../lines/RemovableLine';
import { BagChangesItem } from './BagChangesItem';
import { type BagChange, getLineBagChangesIds } from './bagChanges';

/** A translation key without the prefix `bagChanges`. */
export type BagChangesMessage =
  | 'priceChangesTextMessage'
  | 'unavailableItemsTextMessage'
  | 'unavailableModifiersTextMessage'
  | 'notServedThenTextMessage';

type Props = {
  changes: BagChange[];
  /** `undefined` after the customer has removed or corrected all listed lines. */
  topMessage?: BagChangesMessage;
  onModify: (line: BagLine) => void;
  onAddonsRemoved: (lineItemId: number) => void;
};

/**
 * Sends at most one error for a change. A sold-out dish hides its sold-out modifiers, and a change
 * that only concerns the price reports nothing.
 */
function reportSoldOut({ product, unavailableProducts }: BagChange) {
  const report = (kind: keyof typeof ERROR_CATEGORY & keyof typeof ERROR_DESCRIPTION) =>
    logCheckoutError(ERROR_CATEGORY[kind], ERROR_DESCRIPTION[kind]);

  if (!product.isAvailable) report('CHECKOUT_ITEM_OUT_OF_STOCK_ERROR');
  else if (unavailableProducts.length > 0) report('CHECKOUT_MODIFIER_OUT_OF_STOCK_ERROR');
}

/** An unavailable line with a new price is listed twice, so the line's id isn't enough. */
const keyOf = ({ lineItemId, priceChanges }: BagChange) => `${lineItemId} ${priceChanges ? 'price' : 'stock'}`;

export function BagChangesList({ changes, topMessage, onModify, onAddonsRemoved }: Props) {
  const dispatch = useAppDispatch();
  const openIds = getLineBagChangesIds(changes.filter(({ areAddonsRemoved }) => !areAddonsRemoved));
  // The state keeps the changes of the first render. Each render can bring a new array, and an
  // effect that depended on `changes` would report the same dishes again.
  const [firstChanges] = useState(changes);

  useEffect(() => {
    for (const change of firstChanges) reportSoldOut(change);
  }, [firstChanges]);

  const header = topMessage ? (
    <View style={styles.header}>
      <Paragraph role="alert" color="error.main" textAlign="center" testID={topMessage}>
        {t(`bagChanges.${topMessage}`)}
      </Paragraph>
      {isBrandIn(ADDONS_ENABLED) ? (
        <SecondaryLink
          text={t('bag.removeAllItems')}
          testID="removeAllItemsButton"
          hitSlop={12}
          onPress={() => dispatch(slices.bag.actions.markItemsToRemove(openIds))}
          style={styles.removeAll}
        />
      ) : null}
    </View>
  ) : null;

  return (
    <FlatList
      data={changes}
      keyExtractor={keyOf}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <RemovableLine lineItemId={item.lineItemId} undoEnabled={item.modifyingEnabled}>
          <BagChangesItem change={item} onModify={onModify} onAddonsRemoved={onAddonsRemoved} />
        </RemovableLine>
      )}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
  header: { gap: 16 },
  removeAll: { alignSelf: 'flex-end' },
});
