import { getPhoneNumberExtracted, getStorePhoneNumberFormatted } from '@corvane/format';
import { callNumber, ErrorPage, type ErrorPageProps, inlineLinkProps, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, Text } from 'react-native';
import { goBack } from '../../../config/navigation/navigationRef';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openStoreList } from '../../../utils/stores/openLocations';

export function chooseAnotherStore(): void {
  goBack();
  openStoreList();
}

/** An error page with two ways on: calling the store, or choosing another one. */
export function TallyGenericErrorPage(props: ErrorPageProps) {
  const phone = useAppSelector(select.user.storeContactDetails)?.phone;

  function call() {
    const digits = getPhoneNumberExtracted(phone);
    if (digits) void callNumber(digits);
  }

  return (
    <ErrorPage {...props}>
      <Paragraph style={styles.paragraph}>
        {phone ? (
          <>
            {t('checkout.genericErrorStart')}
            <Text {...inlineLinkProps(call)} style={styles.link}>
              {getStorePhoneNumberFormatted(phone)}
            </Text>
            {t('checkout.genericErrorOr')}
          </>
        ) : (
          t('checkout.genericErrorStartMissingPhone')
        )}
        <Text {...inlineLinkProps(chooseAnotherStore)} style={styles.link}>
          {t('checkout.genericErrorEnd')}
        </Text>
      </Paragraph>
    </ErrorPage>
  );
}

const styles = StyleSheet.create({
  paragraph: { marginHorizontal: 20, lineHeight: 20, textAlign: 'center' },
  link: { fontSize: 15, textDecorationLine: 'underline' },
});
