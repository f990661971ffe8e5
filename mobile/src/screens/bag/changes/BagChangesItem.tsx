/*
 * Shows one problem line of the bag as a product card: a note on what changed, and the buttons
 * that solve it. The change comes from the parent, while the line itself is read from the store by
 * id, so it can be gone while the card is still on screen. Removing only marks the line, dropping
 * add-ons edits the bag right here and then tells the parent, and other modifications are handed
 * to the parent. Brands with add-ons have the buttons inside the card, the others in a bar below
 * it.
 */
import type { BagLine } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { Divider, Icon, ParagraphHint, ParagraphSmall, ParagraphSmallStrong, ProductCard } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { ADDONS_ENABLED } from '../../../config/features/bag';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { openBag } from '../../../utils/navigation/openTab';
import { lineById } from '../bagSelectors';
import { BagItemFooterRow } from '../lines/BagItemFooterRow';
import { BagUnavailableModifier } from '../lines/BagUnavailableModifier';
import { cardStyle } from '../lines/lineStyles';
import { type BagChange, canDropAddons, removeUnavailableChoices } from './bagChanges';

type Props = {
  change: BagChange;
  onModify: (line: BagLine) => void;
  onAddonsRemoved: (lineItemId: number) => void;
};

const brandOffersAddons = isBrandIn(ADDONS_ENABLED);

/**
 * The checks run in order of precedence, and the first that applies decides the note. A change
 * with a new price shows its amounts even if it also has unavailable products. This has to be
 * rendered as a component rather than called as a plain function, because it uses a hook.
 */
function WhatChanged(change: BagChange) {
  const { product, priceChanges, unavailableProducts, modifyingEnabled, missingChoices, areAddonsRemoved } = change;
  const isServed = !useAppSelector(select.bag.productIdsNotServedAtOrderTime).includes(product.id ?? '');
  if (priceChanges) {
    // Comparing with `undefined` keeps a former price of 0, which a check for a falsy value would
    // drop. Without a former price, only the new one is shown.
    const was = priceChanges.requestedPrice === undefined ? undefined : inDollars(priceChanges.requestedPrice);
    return (
      <View style={styles.note}>
        {was ? (
          <ParagraphSmall
            color="grey.6"
            textDecorationLine="line-through"
            aria-label={t('bag.wasPrice', { price: was })}
          >
            {was}
          </ParagraphSmall>
        ) : null}
        <ParagraphSmallStrong color="error.main">{inDollars(priceChanges.actualPrice)}</ParagraphSmallStrong>
      </View>
    );
  }
  if (unavailableProducts.length > 0) {
    return unavailableProducts.map(({ id, parentName, displayName }, position) => (
      <BagUnavailableModifier key={id ?? position} name={parentName ?? displayName} displayName={displayName} />
    ));
  }
  if (missingChoices?.length) {
    const groupName = missingChoices.join(', ');
    return <ParagraphHint color="error.main">{t('menu.productDetails.chooseModifier', { groupName })}</ParagraphHint>;
  }
  if (!modifyingEnabled) {
    const reason = isServed ? t('bagChanges.notAvailable') : t('menu.productDetails.onlyAtCertainHours');
    return <ParagraphHint color="error.main">{reason}</ParagraphHint>;
  }
  return areAddonsRemoved ? (
    <View style={styles.note}>
      <Icon name="check" size={14} color="common.black" />
      <ParagraphSmallStrong testID="addOnsRemovedLabel">{t('bagChanges.removedAddons')}</ParagraphSmallStrong>
    </View>
  ) : null;
}

export function BagChangesItem({ change, onModify, onAddonsRemoved }: Props) {
  const { lineItemId, product, unavailableProducts, modifyingEnabled } = change;
  const dispatch = useAppDispatch();

  // `undefined` if the line doesn't exist any more, for example after the bag has merged equal lines.
  const line = useAppSelector((state) => lineById(state, lineItemId));
  // `||` rather than `??`, so that an empty name also falls back to the one stored with the line.
  const name = product.displayName || (line?.displayName ?? '');
  const image = useAppSelector((state) => select.product.imageById(product.id ?? line?.productId)(state).image);
  const { price, type: priceType } = useAppSelector(select.product.lowestPrice(product.id));

  /** If the line doesn't exist any more, a press opens the bag. */
  const onLine = (action: (line: BagLine) => void) => () => (line ? action(line) : openBag());
  // Marking leaves the line in the bag until the screen dispatches `removeMarkedItems`, which is
  // why a removal can still be undone on this page.
  const remove = onLine(() => dispatch(slices.bag.actions.markItemsToRemove([lineItemId])));

  // Products without an id drop out, because `flatMap` flattens an empty array to nothing: the ids
  // a, undefined, b become a, b.
  const unavailableIds = unavailableProducts.flatMap(({ id }) => id ?? []);
  // The parent is told after the bag is modified. The solved line no longer counts as a change
  // then, and its row would disappear if the parent didn't remember it.
  const dropAddons = onLine((line) => {
    const choices = removeUnavailableChoices(line, unavailableIds);
    const meta = { toastOptions: { isHidden: true }, ...LINE_EQUALITY_RULES };
    const { productId } = line;
    dispatch(slices.bag.actions.modifyBag({ lineItemId, productId, price, priceType, ...choices }, meta));
    onAddonsRemoved(lineItemId);
  });

  const products = useAppSelector(select.menu.products);
  const canDrop = brandOffersAddons && canDropAddons(line, unavailableIds, products);
  const modify = onLine(onModify);
  // One press drops the add-ons only where `canDropAddons` agrees. Otherwise, for example with a
  // sold-out bun that the burger needs, the same button opens the line for modification.
  const solveProblem = canDrop ? dropAddons : modify;

  // For brands with add-ons, a row that only has a new price, or whose add-ons are already gone,
  // shows no buttons as long as the line can be modified and lacks no choice.
  const needsAction = !modifyingEnabled || unavailableProducts.length > 0 || !!change.missingChoices?.length;
  return (
    <View role="group" aria-label={name} testID={`${name} - unavailable`} style={cardStyle}>
      <ProductCard
        displayName={name}
        image={image}
        titleColor={brandOffersAddons ? 'grey.6' : undefined}
        accessibleTextProps={{ testID: `${name}Title - unavailable` }}
        accessibleImageProps={{ testID: `${name} - Image - unavailable` }}
        styles={PRODUCT_CARD}
      >
        <WhatChanged {...change} />
        {brandOffersAddons && needsAction ? (
          <BagItemFooterRow
            removeFirst
            name={name}
            modifyLabel={canDrop ? t('bagChanges.removeAddons') : undefined}
            onModify={modifyingEnabled ? solveProblem : undefined}
            onRemove={remove}
          />
        ) : null}
      </ProductCard>

      {brandOffersAddons ? null : (
        <View style={styles.footer}>
          <UnderlinedButton text={t('common.remove')} onPress={remove} style={styles.action} />
          {modifyingEnabled ? (
            <>
              <Divider vertical color="grey.4" />
              <UnderlinedButton text={t('common.modify')} onPress={modify} style={styles.action} />
            </>
          ) : null}
        </View>
      )}
    </View>
  );
}

const PRODUCT_CARD = {
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { height: 70, resizeMode: 'contain' },
  titleContainer: { flexBasis: 'auto', gap: 2 },
} as const;

/**
 * With `flex: 1`, Remove and Modify share the bar evenly, and Remove fills it when it stands
 * alone.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  footer: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.grey[4] },
  action: { flex: 1 },
});
