import { ErrorModal } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useReturnToBag } from '../../hooks/checkout/useReturnToBag';
import { describeOrderFailure } from './describeOrderFailure';

export function PaymentErrorModal({ route, navigation }: ScreenProps<'CHECKOUT_ERROR_MODAL'>) {
  const returnToBag = useReturnToBag();
  const { isOutcomeUnknown, ...texts } = describeOrderFailure(route.params);

  function close() {
    if (!navigation.isFocused()) return;
    // The order may exist, so the bag has been emptied and checkout has nothing left to show.
    if (isOutcomeUnknown) returnToBag();
    else navigation.goBack();
  }

  return <ErrorModal {...texts} onRequestClose={close} styles={styles} />;
}

const styles = StyleSheet.create({
  subtitle: { textAlign: 'left' },
});
