import { type AnyStyle, ConfirmationModal } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { t } from '../locales/t';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';

const styles = byBrand<{ subtitle?: AnyStyle; description?: AnyStyle; buttons?: AnyStyle }>(
  {
    [BRAND_IDS.Nobix]: {
      subtitle: { textTransform: 'none' },
      description: { marginBottom: 8 },
      buttons: { marginVertical: 16 },
    },
  },
  {},
);

/** Says that delivery may cost a fee. Opens on the delivery tab of the restaurant list. */
export function HeadsUpModal() {
  const isShortForm = useAppSelector(select.remoteConfig.enablePickupAndDeliveryButtons);
  const { goBack } = useNavigation();
  const fees = t('locations.deliveryFeesMayApply');

  const content = isShortForm
    ? {
        subtitle: t('locations.justA'),
        title: t('locations.headUp'),
        description: fees,
        subtitleStyles: styles.subtitle,
      }
    : {
        title: t('locations.deliveryAvailable'),
        description: `${t('locations.expandingSoon')}\n\n${fees}`,
        descStyles: styles.description,
        buttonsContainerStyles: styles.buttons,
      };

  return (
    <ConfirmationModal
      {...content}
      showCloseIcon={false}
      confirmButtonText={t('common.continue')}
      onPressConfirm={goBack}
      onRequestClose={goBack}
    />
  );
}
