import { ConfirmationModal, type ConfirmationModalProps } from '@corvane/ui-kit';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useLeaveNotice } from './useCloseAlert';

/** Explains what a fee is for. */
export function FeeModal({ route }: ScreenProps<'FEE_MODAL'>) {
  const { info } = route.params;
  const leave = useLeaveNotice(true);

  return (
    <ConfirmationModal
      testID="feeModal"
      showCloseIcon={false}
      title={t(`${info}Modal.header`)}
      description={t(`${info}Modal.body`)}
      confirmButtonText={t(`${info}Modal.button`)}
      onPressConfirm={() => leave()}
      onRequestClose={() => leave()}
      styles={styles}
    />
  );
}

const styles = byBrand<ConfirmationModalProps['styles']>(
  { [BRAND_IDS.Nobix]: { description: { marginHorizontal: 20 }, buttonsContainer: { marginBottom: 20 } } },
  {},
);
