import { HeaderButtonLeft } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/**
 * A close button for the headers of checkout's screens. `onPress` decides whether one screen closes, or the whole
 * checkout.
 */
export function CloseCheckoutButton({ color, onPress }: { color?: string; onPress: () => void }) {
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
