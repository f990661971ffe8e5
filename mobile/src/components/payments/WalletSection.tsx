/*
 * Lays out one part of the wallet: a heading with an icon, the cards passed as `children`, and a
 * button for adding a card if there is a handler for it. It holds no state, and the colors and
 * text styles depend on the brand.
 */
import { AddNewPaymentItemButton, Subheader1 } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { palette } from '../../theme/colors/palette';
import { capitalized, font } from '../../theme/textStyle';

type Props = {
  /**
   * Goes into test IDs and the button's accessibility label. For example, "Gift" gives
   * `giftCardsContainer` and `addNewGiftCardButton`, so changing a value here breaks tests that
   * look for them.
   */
  kind: 'Credit' | 'Gift';
  icon: ReactNode;
  title: string;
  addTitle: string;
  /** Without `onAdd`, there is no button for adding a card, for example because the wallet is full. */
  onAdd?: () => void;
  children: ReactNode;
};

export function WalletSection({ kind, icon, title, addTitle, onAdd, children }: Props) {
  return (
    <>
      <View style={styles.titleRow}>
        {icon}
        <Subheader1 role="heading" testID={`${kind} Cards - section subtitle`} style={look.title}>
          {title}
        </Subheader1>
      </View>
      <View testID={`${kind.toLowerCase()}CardsContainer`}>{children}</View>
      {onAdd ? (
        <View testID={`addNew${kind}CardContainer`}>
          <AddNewPaymentItemButton
            buttonTitle={addTitle}
            buttonAccessibilityLabel={`addNew${kind}CardButton`}
            buttonTextStyle={{ color: look.addColor, ...look.addText }}
            iconColor={look.addColor}
            onPress={onAdd}
          />
        </View>
      ) : null}
    </>
  );
}

/**
 * The text styles are optional because the brand entries set just a color. `addColor` is required,
 * since the button's text and icon both use it.
 */
const look = byBrand<{ title?: TextStyle; addColor: string; addText?: TextStyle }>(
  { [BRAND_IDS.ZAQ]: { addColor: palette.grey[6] }, [BRAND_IDS.Nobix]: { addColor: palette.common.black } },
  { title: { ...font('header'), ...capitalized }, addColor: palette.common.black, addText: { fontWeight: '800' } },
);

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 16 },
});
