import { HeaderButtonLeft } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/**
 * The close button in the headers of checkout's screens. `onPress` decides whether the button closes checkout or one
 * page.
 */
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
