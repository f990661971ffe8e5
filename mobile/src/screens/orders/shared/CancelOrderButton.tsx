import { SecondaryButton } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

type Props = { onCancelOrderPress: () => void; testID?: string };

export function CancelOrderButton({ onCancelOrderPress, testID = 'CancelOrderButton - Button' }: Props) {
  return (
    <SecondaryButton
      hasShadow
      text={t('orders.orderDetails.cancelOrder')}
      testID={testID}
      onPress={onCancelOrderPress}
    />
  );
}
