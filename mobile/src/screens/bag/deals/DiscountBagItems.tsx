/*
 * Lists the offers applied to the bag, each as a card with its expiry text and a remove button.
 * The list remembers which offers were there when it was mounted, and treats later ones as new. A
 * new card takes the focus and is announced to screen readers, and a removal is announced as well.
 */
import type { AppliedOffer } from '@corvane/core';
import { Announcement, announce, ParagraphHint, ProductCard } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { getExpiryText } from '../../../utils/offers/offerLabels';
import { BagSectionHeader } from '../BagSectionHeader';
import { cardMargins, cardStyle } from '../lines/lineStyles';

function BagOfferItem({ item, isNew }: { item: AppliedOffer; isNew: boolean }) {
  const dispatch = useAppDispatch();
  const card = useRef<View>(null);
  // Can be empty, in which case the card leaves the line out.
  const expiry = getExpiryText({ endDateTime: item.endDate });

  useEffect(() => {
    // Move the keyboard focus to this card, because the button that applied the offer may be gone.
    if (isNew) card.current?.focus();
  }, [isNew]);

  // The name comes from the props of this render, so it can still be announced after the dispatch
  // has taken the offer out of the bag.
  function remove() {
    dispatch(slices.bag.actions.removeOfferFromBagAction(item.id));
    announce(`${item.name} ${t('bag.wasRemoved')}`);
  }

  // `tabIndex={-1}` lets the effect above focus the card from code, without making it an extra
  // stop for the Tab key.
  return (
    <View ref={card} role="group" aria-label={item.name} tabIndex={-1} style={[cardStyle, cardMargins]}>
      {isNew ? <Announcement text={t('bag.dealAdded', { name: item.name })} /> : null}
      <ProductCard image={item.image} displayName={item.name} imageStyle={styles.picture} style={styles.content}>
        {expiry ? <ParagraphHint color="grey.6">{expiry}</ParagraphHint> : null}
        <UnderlinedButton text={t('bag.remove')} onPress={remove} style={styles.remove} />
      </ProductCard>
    </View>
  );
}

/** Shows the offers that are applied to the bag. */
export function DiscountBagItems() {
  const offers = useAppSelector(select.bag.appliedDiscounts);
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  // Filled on the first render and not updated afterwards. If the bag opens with offer `a` and `b`
  // is applied later, only `b` is new. The state also survives while the component returns `null`,
  // so the first offer applied to a bag without offers counts as new too.
  const [known] = useState(() => offers.map(({ id }) => id));
  if (!takesOrders || offers.length === 0) return null;

  return (
    <>
      <BagSectionHeader title={t('bag.appliedDeal')} />
      {offers.map((offer) => (
        <BagOfferItem key={offer.id} item={offer} isNew={!known.includes(offer.id)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexBasis: 'auto' },
  picture: { resizeMode: 'contain' },
  remove: { alignSelf: 'flex-start' },
});
