/*
 * Shows the promo code field of the bag with its button, messages and notes. The selector
 * isPromoFieldShown decides whether there is a form at all, and usePromoCodeField holds the code
 * and its state, which the form turns into colors, labels and alerts. Brands differ in one main
 * point, showsAppliedCodeInField: it decides whether an applied code stays in the field, and with
 * it the button, keyboard, colors and note. Through the ref, the page can submit a typed code
 * before checkout.
 */
import type { RootState } from '@corvane/core';
import { os } from '@corvane/platform';
import {
  Divider,
  Icon,
  Input,
  type InputProps,
  ParagraphHint,
  patchTestId,
  SecondaryBlackButton,
  SecondaryButton,
} from '@corvane/ui-kit';
import { type Ref, type RefObject, useId, useImperativeHandle, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_PROMOCODE } from '../../../config/features/offers';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { canEnterPromoCodes } from '../../../store/select/promoCodes';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { BagSectionHeader } from '../BagSectionHeader';
import { DealAlert } from '../deals/BagDealCard';
import { isDealUsableHere } from '../deals/dealSelectors';
import { useDealsToRedeem } from '../deals/useDealsToRedeem';
import { scrollIntoView } from '../scrollIntoView';
import { formatTypedCode, showsAppliedCodeInField, usePromoCodeField } from './usePromoCodeField';

/**
 * The form fills this handle. While the field is hidden the ref is null, so a caller has to allow
 * for that.
 */
export type PromoCodeHandle = {
  /** Applies a promo code that the customer has typed but not submitted. Resolves with `false` if that fails. */
  applyTyped: () => Promise<boolean>;
};

type Props = {
  ref?: Ref<PromoCodeHandle>;
  /** Scrolls to the promo code field if the typed code can't be applied. */
  page?: RefObject<ScrollView | null>;
  onSignInAlertCall?: () => void;
};

export function isPromoFieldShown(state: RootState): boolean {
  // Keep the field visible while it shows an applied code, so that the customer can remove the code.
  if (showsAppliedCodeInField) return canEnterPromoCodes(state) || !!select.bag.appliedPromoCode(state);
  // From here on, the brand doesn't keep an applied code in the field. It needs to be a brand with
  // promo codes, and codes have to be allowed at the moment.
  if (!isBrandIn(BRANDS_WITH_PROMOCODE) || !canEnterPromoCodes(state)) return false;
  // The restaurant must take app orders. The field also disappears when a deal is usable here
  // while a promo code is applied; either one alone doesn't hide it.
  return select.user.acceptsAppOrders(state) && !(isDealUsableHere(state) && select.bag.isPromoCodeApplied(state));
}

const SubmitButton = showsAppliedCodeInField ? SecondaryBlackButton : SecondaryButton;

/**
 * The keyboard types differ because "ascii-capable" exists on iOS only and "visible-password" on
 * Android only. Brands outside this mode keep the defaults of Input.
 */
const ENTRY_OPTIONS: InputProps = showsAppliedCodeInField
  ? { maxLength: 60, autoCapitalize: 'characters', keyboardType: os === 'ios' ? 'ascii-capable' : 'visible-password' }
  : {};

/**
 * A locked field that shows its applied code stays black on white to remain readable. Elsewhere it
 * is greyed out.
 */
const LOCKED_COLORS = showsAppliedCodeInField
  ? ({ disabledBackgroundColor: 'common.white', disabledColor: 'common.black' } as const)
  : ({ disabledBackgroundColor: 'grey.1', disabledColor: 'grey.5' } as const);

/**
 * The check is separate from the form so that the form's hooks run only while the field is shown.
 */
export function PromoCodeSection(props: Props) {
  return useAppSelector(isPromoFieldShown) ? <PromoCodeForm {...props} /> : null;
}

function PromoCodeForm({ ref, page, onSignInAlertCall }: Props) {
  // The "or" row separates the field from the deals above, so it needs at least one deal to
  // redeem.
  const withDivider = useDealsToRedeem().length > 0;
  // An order takes only one deal or promo code.
  const isDisabled = useAppSelector((state) => isDealUsableHere(state) && select.bag.hasAppliedOffer(state));
  // Links the input to its error text for screen readers. The input gets the id only while there
  // is an error, as the text isn't rendered otherwise.
  const errorId = useId();
  const field = usePromoCodeField(onSignInAlertCall);
  const { code, isApplied, isLocked, isError, errorMessage, successMessage, waitMessage } = field;
  const missing = useTimeDependentSelector(select.bag.promoCodeShortfall);
  // Brands that keep the applied code in the field drop the note once a code is applied or has
  // failed. The others show it all the time.
  const showsNote = !showsAppliedCodeInField || (!isApplied && !isError);
  // An empty field disables the button for all brands. An applied offer disables it too, except
  // where the applied code stays in the field, because the same button removes that code.
  const isButtonDisabled = !code || (isDisabled && !showsAppliedCodeInField);

  const section = useRef<View>(null);
  // Without a dependency list, the handle is renewed on every render, so applyTyped sees the
  // current field and isDisabled. A fixed handle would submit an outdated code.
  useImperativeHandle(ref, () => ({
    async applyTyped() {
      // If a deal disables the field, ignore the typed code and let checkout open.
      const mayGoOn = isDisabled || (await field.submitTyped());
      // The customer may have scrolled past the field, so bring it back into view to show why
      // checkout didn't open. Without a page ref, null is passed.
      if (!mayGoOn) scrollIntoView(section.current, page?.current ?? null);
      return mayGoOn;
    },
  }));

  // The messages depend on separate conditions, so several can show at once. The shortfall alert,
  // for products still missing for the code, needs an applied code.
  return (
    <View ref={section}>
      {withDivider ? (
        <View style={styles.orRow}>
          <Divider style={styles.orLine} />
          <ParagraphHint>{t('bag.or')}</ParagraphHint>
          <Divider style={styles.orLine} />
        </View>
      ) : null}
      <BagSectionHeader title={t('bag.promocode')} />

      <View testID={patchTestId('promoCodeFormContainer', isDisabled)} style={styles.form}>
        <Input
          {...ENTRY_OPTIONS}
          input={{ name: 'promoCode', isSubmitHandle: true }}
          accessibilityLabel={t('bag.promocode')}
          placeholder={t('bag.promoPlaceholder')}
          autoCorrect={false}
          selectTextOnFocus={isError}
          value={code}
          error={errorMessage}
          errorId={errorMessage ? errorId : undefined}
          isDisabled={isDisabled || isLocked}
          format={formatTypedCode}
          onChange={field.changeCode}
          onSubmitEnd={field.submit}
          colors={{ ...LOCKED_COLORS, disabledBorderColor: isError ? 'error.main' : 'grey.4' }}
          styles={{ input: { ...FIELD, paddingLeft: isApplied ? 50 : 16 }, errorInput: { marginBottom: 0 } }}
        />
        {isApplied ? <Icon name="check" size={16} color={colors.green} style={styles.check} /> : null}
        <SubmitButton
          // Without a new `key`, screen readers would say nothing when "Remove" becomes a disabled "Apply".
          key={String(isLocked)}
          meaning={isLocked ? 'remove' : undefined}
          text={isLocked ? t('bag.removePromo') : t('bag.applyPromo')}
          testID={isError ? 'RemovePromoButton' : 'ApplyPromoButton'}
          isDisabled={isButtonDisabled}
          hasShadow={false}
          onPress={field.submit}
          style={styles.button}
        />
      </View>

      {errorMessage ? (
        <ParagraphHint
          id={errorId}
          role="alert"
          color="error.main"
          testID={`${errorMessage} - errorMessage`}
          style={styles.hint}
        >
          {errorMessage}
        </ParagraphHint>
      ) : null}
      {waitMessage ? (
        <ParagraphHint role="alert" color="grey.6" style={styles.hint}>
          {waitMessage}
        </ParagraphHint>
      ) : null}
      {showsNote ? (
        <ParagraphHint color="grey.6" testID="limitPromoCodeNoteLabel" style={styles.hint}>
          {t('bag.promoCodeNote')}
        </ParagraphHint>
      ) : null}
      {isApplied ? <DealAlert messageText={missing} testID="promoInsufficientProducts" /> : null}
      {successMessage ? (
        <ParagraphHint role="alert" color={colors.green} testID="limitPromoCodeNoteLabel" style={styles.hint}>
          {successMessage}
        </ParagraphHint>
      ) : null}
    </View>
  );
}

/** The padding leaves room for the button inside the field. */
const FIELD = { height: 56, marginBottom: 0, paddingRight: 125 };

/**
 * The offsets center things in the field's height of 56: the button takes 3 + 50 + 3 and the check
 * icon 20 + 16 + 20. The icon ends at 18 + 16 = 34, which leaves 16 before the text that starts at
 * 50. At its minimum width the button covers 87 + 3 = 90 of the 125 kept free on the right, so a
 * longer label still has room.
 */
const styles = StyleSheet.create({
  orRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 20, marginTop: 24 },
  orLine: { flex: 1 },
  form: { marginHorizontal: 20, marginTop: 12 },
  check: { position: 'absolute', left: 18, top: 20 },
  button: { position: 'absolute', top: 3, right: 3, height: 50, minWidth: 87, paddingHorizontal: 14, borderRadius: 0 },
  hint: { marginHorizontal: 20, marginTop: 8 },
});
