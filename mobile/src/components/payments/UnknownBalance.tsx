/*
 * Shows a notice that a gift card's balance is unknown, with a link for fetching the wallet again.
 * The link and the reload hook share one `refetch`, and the link is disabled during a fetch, so
 * that repeated presses don't ask again.
 */
import { ParagraphHint, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useReloadOnReturn } from '../../hooks/app/useReloadOnReturn';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';

export function UnknownBalance() {
  const { refetch, isFetching } = queryApi.hooks.useGetUserPaymentCardsQuery();
  useReloadOnReturn(refetch);

  return (
    <View style={styles.row}>
      <ParagraphHint role="alert" color="primary.main" testID="unknownBalance" style={styles.text}>
        {t('giftCard.unknownBalance')}
      </ParagraphHint>
      <PrimaryLink text={t('components.errorScreen.tryAgain')} isDisabled={isFetching} onPress={() => void refetch()} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1 },
});
