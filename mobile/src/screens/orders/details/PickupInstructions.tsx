/*
 * Lists the steps of an order with a number in front of each and, for brands that have it enabled,
 * the stall number below. The choice and order of the steps are made by the caller; here they are
 * turned from HTML into plain text and laid out. The brand-specific styles are chosen once, when
 * the module loads.
 */
import { htmlToText } from '@corvane/core';
import { Divider, ParagraphSmallStrong, Subheader2 } from '@corvane/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ORDER_STALL_NUMBER_ENABLED } from '../../../config/features/orders';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { asWritten, centred, font, size, upper } from '../../../theme/textStyle';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type Props = { instructions: readonly string[]; stallNumber?: number | null };

/** Despite the name, also used for deliveries. */
export function PickupInstructions({ instructions, stallNumber }: Props) {
  // The position serves as the key because the same text may occur twice, and the rows hold no
  // state that could end up at the wrong step. Positions start at 0, so the first step is shown as
  // 1 and has no divider above it: three steps get two dividers, or none for Mervos.
  return (
    <View style={styles.list}>
      {instructions.map((text, position) => (
        <Fragment key={position}>
          {position > 0 && !isBrandIn(Mervos) ? <Divider /> : null}
          <View style={styles.step}>
            <Subheader2 testID={`${position + 1} - pickupInstructions - title`} style={styles.number}>
              {position + 1}
            </Subheader2>
            <Subheader2 testID={`pickupInstructions - ${text}`} style={styles.text}>
              {htmlToText(text)}
            </Subheader2>
          </View>
        </Fragment>
      ))}
      {stallNumber && isBrandIn(ORDER_STALL_NUMBER_ENABLED) ? (
        <ParagraphSmallStrong color="primary.main" testID="pickupInstructions - stallNumberValue">
          {t('orders.orderDetails.stallNumber', { stallNumber })}
        </ParagraphSmallStrong>
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the number, so that long steps wrap there.
 */
const styles = StyleSheet.create({
  list: { gap: 14 },
  step: { flexDirection: 'row', alignItems: isBrandIn(Nobix) ? 'flex-start' : 'center', gap: 14 },
  number: byBrand<TextStyle>(
    {
      [Mervos]: {
        fontFamily: 'MervosSirloin-Regular',
        ...size(34, 38),
        ...centred,
        minWidth: 24,
        color: palette.primary.light,
      },
      [ZAQ]: { minWidth: 12, color: palette.secondary.brown },
      [Nobix]: { minWidth: 12, color: palette.primary.main },
    },
    { ...font('subheader'), ...size(28, 30) },
  ),
  text: {
    flex: 1,
    ...byBrand<TextStyle>(
      { [Mervos]: { ...font('paragraph', '400'), ...size(16, 22), ...asWritten }, [Nobix]: asWritten },
      { ...size(17, 20), ...upper },
    ),
  },
});
