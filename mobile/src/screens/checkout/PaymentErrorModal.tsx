import { ErrorModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { openBag } from '../../utils/openTab';
import { describeOrderFailure } from './describeOrderFailure';

export function PaymentErrorModal({ route, navigation }: ScreenProps<'CHECKOUT_ERROR_MODAL'>) {
  const { isOutcomeUnknown, ...texts } = describeOrderFailure(route.params);

  function close() {
    if (!navigation.isFocused()) return;
    // The order may exist, so the bag has been emptied and checkout has nothing left to show.
    if (isOutcomeUnknown) openBag();
    else navigation.goBack();
  }

  return <ErrorModal {...texts} onRequestClose={close} />;
}
