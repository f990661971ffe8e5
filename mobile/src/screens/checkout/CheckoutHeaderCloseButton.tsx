/*
 * Draws checkout's close button with a translated label for screen readers, and leaves the closing
 * itself to `onPress`.
 */
import { HeaderButtonLeft } from '@corvane/ui-kit';
import { t } from '../../locales/t';

export function CheckoutHeaderCloseButton({ color, onPress }: { color?: string; onPress: () => void }) {
  return (
    <HeaderButtonLeft
      closeButton
      iconColor={color}
      accessibilityLabel={t('common.close')}
      testID="checkoutCloseButton"
      onPress={onPress}
    />
  );
}
