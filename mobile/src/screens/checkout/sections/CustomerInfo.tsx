/*
 * Shows the customer's details in checkout and, under certain conditions, an offer to receive
 * emails. A logged-in customer sees `LoggedInUserInfo` inside `NeedsProfile`, and a guest fills in
 * a form instead. The email checkbox holds no state of its own: a press dispatches to the bag
 * slice, and the new value comes back through the checkout selector.
 */
import type { RootState } from '@corvane/core';
import { Checkbox, FormWithContext, getInlineLinkProps, Paragraph, Text } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { NeedsProfile } from '../../../components/account/NeedsProfile';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { ECheckoutInputs } from '../../../config/constants/checkout';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { CheckoutSectionProps } from '../checkoutTypes';
import { customerInfoInputs } from '../customer/customerInfo';
import { LoggedInUserInfo } from '../customer/LoggedInUserInfo';
import { PhoneNumberLegalText } from '../customer/PhoneNumberLegalText';
import { PrivacyTooltip } from '../customer/PrivacyTooltip';

/**
 * All four conditions must hold, and the brand is checked first, so a brand outside the list never
 * reaches the user selectors. Login is required, which means a guest never gets the checkbox next
 * to the form.
 */
const offersEmails = (state: RootState) =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.isEmailSubscribed(state) &&
  !select.user.wantsEmails(state);

function GuestForm() {
  // The remote setting goes into `customerInfoInputs`, so the list of fields is built from it and
  // can differ when the setting changes.
  const handlesSubmit = useAppSelector(select.remoteConfig.showAutoFillProfilePage);

  return (
    <>
      <FormWithContext
        inputs={customerInfoInputs(handlesSubmit)}
        tooltip={<PrivacyTooltip />}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <PhoneNumberLegalText />
    </>
  );
}

/**
 * The tick travels through the general action for checkout inputs. `SIGN_UP` is what ties the
 * value to this checkbox, so a different name would change another input.
 */
const setSignUp = (value: boolean) => slices.bag.actions.checkoutInputChange({ name: ECheckoutInputs.SIGN_UP, value });

function Subscribe() {
  const dispatch = useAppDispatch();
  // Read from the store, because the press handler below sends the opposite of this value. Ticked
  // sends false, unticked sends true.
  const isTicked = useAppSelector((state) => select.bag.checkout(state).signup);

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
          {...getInlineLinkProps(() => void openLink(BuildConfig.PRIVACY_POLICY))}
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

export function CustomerInfo({ order }: CheckoutSectionProps) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const showsSubscribe = useAppSelector(offersEmails);
  // The experiment supplies the heading only when the order is not a delivery. Deliveries use the
  // fixed translated text.
  const { customerInfoByOptimizely } = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={isDelivery ? t('checkout.customerInfo') : customerInfoByOptimizely} />
      {isLoggedIn ? (
        <NeedsProfile>
          <LoggedInUserInfo />
        </NeedsProfile>
      ) : (
        <GuestForm />
      )}
      {showsSubscribe ? <Subscribe /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginTop: 16 },
  text: { flex: 1 },
});
