import { os } from '@corvane/platform';
import { EToastPosition, ParagraphSmallStrong, showCustomToast } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM } from '../../../config/features/hours';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { DEFAULT_AOS_BOTTOM_TOAST_OFFSET, DEFAULT_IOS_BOTTOM_TOAST_OFFSET } from '../../../theme/constants';

/**
 * Returns the distance of `ErrorToast` from the screen's bottom. Has no effect at present, because no brand shows this
 * toast at the bottom.
 */
export const useToastBottomOffset = () =>
  os === 'android' ? DEFAULT_AOS_BOTTOM_TOAST_OFFSET : DEFAULT_IOS_BOTTOM_TOAST_OFFSET;

const ErrorToast = () => (
  <View style={styles.strip}>
    <ParagraphSmallStrong color={colors.white} textAlign="center" textDecorationLine="underline">
      {t('checkout.timeValidation.toastErrorMessage')}
    </ParagraphSmallStrong>
  </View>
);

/**
 * Returns error messages for an unavailable order time, and a function that shows a toast. "Validate" in the name
 * misleads: this hook doesn't check the time.
 */
export function useValidateSelectedTime() {
  const kind = useAppSelector(select.user.isDelivery) ? 'Delivery' : 'Pickup';
  const bottomOffset = useToastBottomOffset();

  return {
    timeValidationErrorMessage: t('checkout.timeValidation.previouslySelectedTimeError', { kind }),
    locationClosedForSelectedDateMessage: t('checkout.timeValidation.storeTemporarilyClosedError'),

    /** Shows a toast that doesn't disappear by itself. To hide it, call the returned function. */
    showErrorToast(): () => void {
      const text = t('checkout.timeValidation.toastErrorMessage');
      const place = isBrandIn(BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM)
        ? { position: EToastPosition.BOTTOM, bottomOffset }
        : { position: EToastPosition.TOP };
      return showCustomToast({
        ...place,
        text,
        autoHide: false,
        props: { customRenderComponent: () => <ErrorToast /> },
      });
    },
  };
}

const styles = StyleSheet.create({
  strip: { width: '100%', paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.errorRed },
});
