/*
 * Supplies the texts for a time that can't be used, and a function that puts up a lasting error
 * toast. `useCheckoutTime` shows the two texts as its `problem`, and calls `showErrorToast` from
 * an effect while the time is unavailable. Nothing here decides whether a time is valid: the
 * caller does, and this hook only words and places the message.
 */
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

/** No brand shows this toast at the bottom, so the offset has no effect at present. */
export const useToastBottomOffset = () =>
  os === 'android' ? DEFAULT_AOS_BOTTOM_TOAST_OFFSET : DEFAULT_IOS_BOTTOM_TOAST_OFFSET;

const ErrorToast = () => (
  <View style={styles.strip}>
    <ParagraphSmallStrong color={colors.white} textAlign="center" textDecorationLine="underline">
      {t('checkout.timeValidation.toastErrorMessage')}
    </ParagraphSmallStrong>
  </View>
);

/** Despite the name, doesn't check the selected time. */
export function useValidateSelectedTime() {
  const kind = useAppSelector(select.user.isDelivery) ? 'Delivery' : 'Pickup';
  const bottomOffset = useToastBottomOffset();

  return {
    timeValidationErrorMessage: t('checkout.timeValidation.previouslySelectedTimeError', { kind }),
    locationClosedForSelectedDateMessage: t('checkout.timeValidation.storeTemporarilyClosedError'),

    /** The toast doesn't disappear by itself. The returned function hides the toast. */
    showErrorToast(): () => void {
      const text = t('checkout.timeValidation.toastErrorMessage');
      // Only the bottom position takes an offset; at the top, the toast keeps its default
      // distance.
      const place = isBrandIn(BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM)
        ? { position: EToastPosition.BOTTOM, bottomOffset }
        : { position: EToastPosition.TOP };
      // The caller must keep the returned function. `useTimeToasts` returns it as its effect's
      // cleanup, and without that the toast would stay after the customer has chosen another time.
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
