import { ModifierProductCard, type ModifierProductCardProps, ParagraphHintStrong } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { centred, upper } from '../../../theme/textStyle';

export type ChoiceCardProps = ModifierProductCardProps & {
  productId: string;
  /** Disables the card, and adds the strip "Temporarily Unavailable". */
  isSoldOut?: boolean;
  /** Shown at the bottom of the card, such as a stepper. */
  children?: ReactNode;
};

const CHECKMARK_COLORS = byBrand<ModifierProductCardProps['checkmarkColors']>(
  { [BRAND_IDS.ZAQ]: { tickColor: 'primary.main', backgroundColor: 'common.black' } },
  undefined,
);

export function ChoiceCard({ productId, isSoldOut, children, checkmarkColors, ...card }: ChoiceCardProps) {
  const { image } = useAppSelector(select.product.imageById(productId));
  const disabled = card.disabled || isSoldOut;

  return (
    <View style={[styles.frame, card.selected && styles.chosenFrame]}>
      <ModifierProductCard
        {...card}
        imageUri={image}
        disabled={disabled}
        checkmarkColors={checkmarkColors ?? CHECKMARK_COLORS}
        activeActionItemStyle={[styles.chosenControl, card.activeActionItemStyle]}
        style={disabled && (isSoldOut ? styles.soldOut : styles.dimmed)}
      />
      {isSoldOut ? (
        <ParagraphHintStrong style={styles.strip}>{t('productDetails.temporaryUnavailable')}</ParagraphHintStrong>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    ...shadows.cardShadow,
    marginVertical: 5,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: palette.common.white,
  },
  // Mervos marks a chosen row with a bar at its right edge (`chosenControl`), other brands with a frame.
  chosenFrame: byBrand({ [BRAND_IDS.Mervos]: {} }, { borderColor: palette.common.black }),
  chosenControl: byBrand({ [BRAND_IDS.Mervos]: { borderColor: palette.common.accent } }, {}),
  dimmed: { opacity: 0.7 },
  soldOut: { opacity: 0.5 },
  strip: { ...upper, ...centred, paddingVertical: 6, backgroundColor: palette.grey[2] },
});
