import { Checkbox, inlineLinkProps, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, Text, View } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { ECheckoutInputs } from '../../../config/constants/checkout';
import { BRANDS_WITHOUT_EMAIL_SUBSCRIPTION_CHECKBOX_FOR_GUEST } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

const setSignUp = (value: boolean) => slices.bag.actions.checkoutInputChange({ name: ECheckoutInputs.SIGN_UP, value });

/** The box that signs a member up for e-mail offers. */
export function Subscribe() {
  const dispatch = useAppDispatch();
  const isTicked = useAppSelector((state) => select.bag.checkout(state).signup);
  const showMarketingSignup = useAppSelector(select.remoteConfig.showMarketingSignup);
  if (isBrandIn(BRANDS_WITHOUT_EMAIL_SUBSCRIPTION_CHECKBOX_FOR_GUEST) && !showMarketingSignup) return null;

  return (
    <View testID="subscribeText" style={styles.row}>
      <Checkbox
        variant="CheckboxLarge"
        testID="subscribe - checkbox"
        itemName={t('checkout.subscribe.signUp')}
        isActive={isTicked}
        activeBorderColor="grey.6"
        hitSlop={12}
        onPress={() => dispatch(setSignUp(!isTicked))}
      />
      <Paragraph style={styles.text}>
        {t('checkout.subscribe.signUp')}{' '}
        <Text
          {...inlineLinkProps(() => void openLink(BuildConfig.PRIVACY_POLICY))}
          testID="subscribe - text"
          style={underlined}
        >
          {t('checkout.subscribe.privacyPolicy')}
        </Text>{' '}
        {t('checkout.subscribe.details')}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginTop: 16 },
  text: { flex: 1 },
});
