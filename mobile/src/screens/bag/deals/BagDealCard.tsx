/*
 * Supplies the building blocks for deals and promo codes in the bag: a card with texts on the left
 * and links on the right, the links themselves, and the alert below a card. Callers decide which
 * links to show and how the card looks.
 */
import type { Offer } from '@corvane/core';
import { type ButtonProps, ParagraphHint, SecondaryLink } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useOpenMissingDealItems } from '../../../hooks/deals/useOpenMissingDealItems';
import { t } from '../../../locales/t';
import { cardMargins } from '../lines/lineStyles';
import { useStableTextPresence } from '../StableLinesProvider';

type Props = { children: ReactNode; links: ReactNode; style: StyleProp<ViewStyle> };

/** Also used to suggest a deal that the bag already fulfills. */
export function BagDealCard({ children, links, style }: Props) {
  // The caller's style comes last, so it can override the card's own margins or padding.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.texts}>{children}</View>
      <View style={styles.links}>{links}</View>
    </View>
  );
}

/**
 * The props follow `hitSlop`, so a caller can set another value.
 */
export const DealLink = (props: ButtonProps) => <SecondaryLink hitSlop={7} {...props} />;

/** For items that the bag lacks for the deal. */
export function SelectItemsLink({ offer, testID }: { offer: Offer; testID: string }) {
  return <DealLink text={t('bag.selectItems')} testID={testID} onPress={useOpenMissingDealItems(offer)} />;
}

const ALERT_COLOR = byBrand({ [BRAND_IDS.Nobix]: 'error.main' }, 'primary.light');

/** Says why a deal or a promo code gives no discount. */
export function DealAlert({ messageText, testID }: { messageText?: string; testID?: string }) {
  const text = useStableTextPresence(messageText);
  // The check is on the hook's text rather than on `messageText`, and has to come after the hook
  // call.
  if (!text) return null;

  return (
    <ParagraphHint role="alert" color={ALERT_COLOR} testID={testID ?? `alert - ${text}`} style={styles.alert}>
      {text}
    </ParagraphHint>
  );
}

/**
 * The gap of 14 between links leaves room for the `hitSlop` of 7 on each: 7 + 7 = 14, so their
 * touch areas meet without overlapping.
 */
const styles = StyleSheet.create({
  card: { ...cardMargins, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1, gap: 2 },
  links: { alignItems: 'flex-end', gap: 14 },
  alert: { marginTop: 10, marginHorizontal: 20 },
});
