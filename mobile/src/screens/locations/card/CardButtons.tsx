/*
 * Shows a card's order button, or a text in its place when there are no deals, and below it an
 * optional delivery button. The caller decides on the action, and this code only turns it into a
 * look and a label.
 */
import { Text } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { colors } from '../../../theme/colors/colors';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import { joinParts } from '../../../utils/texts/joinParts';
import type { OrderAction } from './orderAction';

type CardButtonsProps = {
  storeId: string;
  /** Screen readers read this name after each button's text, because many cards have the same buttons. */
  storeName?: string;
  action: OrderAction;
  onOrder: () => void;
  /** If undefined, the delivery button isn't shown. */
  onDelivery?: () => void;
};

export function CardButtons({ storeId, storeName, action, onOrder, onDelivery }: CardButtonsProps) {
  // Each kind except `primary` is outlined. For `noDeals` the choice has no effect, because a text
  // is rendered instead.
  const OrderButton = action.kind === 'primary' ? FilledButton : OutlinedButton;
  // Builds the props that both buttons share. For the text "Pickup" and the restaurant 1002, the
  // test ID is "Pickup - 1002", so it changes with the translation. An undefined `hasShadow`
  // leaves the shadow to the button's own default.
  const saying = (text: string) => ({
    text,
    accessibilityLabel: joinParts([text, storeName], ', '),
    testID: `${text} - ${storeId}`,
    hasShadow: isBrandIn(BRAND_IDS.Nobix) ? false : undefined,
    style: styles.button,
    textStyle: styles.buttonText,
  });

  return (
    <View style={styles.column}>
      {action.kind === 'noDeals' ? (
        <Text testID="noDeals" numberOfLines={3} style={styles.noDeals}>
          {t(action.text)}
        </Text>
      ) : (
        <OrderButton {...saying(t(action.text))} onPress={onOrder} />
      )}
      {onDelivery ? <OutlinedButton {...saying(t('storesList.delivery'))} onPress={onDelivery} /> : null}
    </View>
  );
}

/**
 * The automatic top margin takes up the free height and pushes the buttons to the bottom of the
 * card. In `buttonText` the brand's style comes last and may replace the width and size before it,
 * while `noDeals` overrides the brand's paragraph style.
 */
const styles = StyleSheet.create({
  column: { gap: 14, marginTop: 'auto', paddingTop: 12, marginBottom: 5 },
  button: { paddingHorizontal: byBrand({ [BRAND_IDS.Mervos]: 14 }, 12) },
  buttonText: { minWidth: 66, fontSize: 16, ...brandedCommonStyle.storeListCtaBtn },
  noDeals: { ...brandedCommonStyle.paragraphSmall, width: 116, textAlign: 'center', color: colors.errorRed },
});
