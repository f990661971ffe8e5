import { BaseButton, type ButtonProps, Icon, type IconName, ParagraphHint } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { palette } from '../../theme/colors/palette';
import { asWritten, centred, font, size } from '../../theme/textStyle';

/** Options for `createPriceCaloriesString`. */
export const TILE_WORDING = { pricePrefix: '+', separator: ' •\n' };

/** Gives all tiles of a row the same height. */
export const tileStyles = { wrapper: { flexGrow: 1 }, container: { flexGrow: 1 } };

/** Only dims the picture and the text, so that the `UnavailableNote` stays readable. */
export const unavailableTileStyles = {
  ...tileStyles,
  disabledContainer: { opacity: 1 },
  imageContainer: { opacity: 0.6 },
  content: { opacity: 0.6 },
};

/** Says "Add", or shows the chosen size or amount. */
export function ModifierButton({ type, ...button }: ButtonProps & { type: IconName }) {
  const isAdd = type === 'add';
  return (
    <BaseButton hitSlop={8} {...button} textStyle={styles.text} style={[styles.pill, isAdd && styles.iconFirst]}>
      <Icon name={type} size={isAdd ? 8 : 6} color="common.black" />
    </BaseButton>
  );
}

/** `children` can be a button for choosing another amount. */
export function UnavailableNote({ testID, children }: { testID?: string; children?: ReactNode }) {
  return (
    <>
      <ParagraphHint color="error.main" testID={testID} style={styles.note}>
        {t('menu.productDetails.temporarilyUnavailable')}
      </ParagraphHint>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: 5,
    width: 80,
    minHeight: 28,
    marginVertical: 6,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: palette.common.black,
  },
  iconFirst: { flexDirection: 'row-reverse' },
  text: { ...font('paragraph', 'bold'), ...size(12, 16), ...asWritten, color: palette.common.black },
  note: { ...size(10, 14), ...centred, marginVertical: 6 },
});
