import { PullToRefresh } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { PaymentMethods } from '../../components/payments/PaymentMethods';
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { loadSavedCards, useMakeDefaultCard, useSavedCardsQuery } from '../../hooks/payments/walletCalls';
import { useAppDispatch } from '../../store/hooks';
import { palette } from '../../theme/colors/palette';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function PaymentMethodsScreen() {
  const dispatch = useAppDispatch();
  const { isFetching } = useSavedCardsQuery();
  const [, makeDefaultCall] = useMakeDefaultCard();

  const refreshControl = (
    <PullToRefresh
      refreshing={isFetching || makeDefaultCall.isLoading}
      onRefresh={() => void dispatch(loadSavedCards())}
      tintColor={isNobix ? palette.grey[5] : palette.primary.main}
    />
  );

  return (
    <Screen scroll={{ refreshControl, contentContainerStyle: styles.content }}>
      <PaymentMethods />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: isNobix ? 50 : 20 },
});
