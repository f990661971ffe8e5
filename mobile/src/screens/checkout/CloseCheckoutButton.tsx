import { HeaderButtonLeft } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/**
 * The close icon in the header of checkout's screens. Depending on `onPress`, it closes only this screen or all of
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
