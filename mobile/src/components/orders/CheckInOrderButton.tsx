/*
 * Shows the button for checking in an order and leaves the action to the caller, which can also
 * set the test id.
 */
import { PrimaryButton } from '@corvane/ui-kit';
import { t } from '../../locales/t';

type Props = { onCheckInOrderPress: () => void; testID?: string };

export function CheckInOrderButton({ onCheckInOrderPress, testID = 'CheckInOrderButton' }: Props) {
  return (
    <PrimaryButton hasShadow text={t('orders.orderDetails.checkIn')} testID={testID} onPress={onCheckInOrderPress} />
  );
}
