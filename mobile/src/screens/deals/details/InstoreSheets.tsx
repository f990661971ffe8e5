/*
 * Provides the two bottom sheets of deal redemption: a question before an earlier redemption is
 * replaced, and an error message. Both are thin layers over `InstoreSheet`, which joins the native
 * modal, the backdrop and the confirmation dialog. They hold no state, so the caller shows a sheet
 * by rendering it and must stop rendering it in `onClose`.
 */
import { ConfirmationModal, type ConfirmationModalProps, NativeModal } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Informational } from '../../../assets/images/drawings/signs';
import type { TextKey } from '../../../locales/TextKey';
import { t } from '../../../locales/t';
import { openDeals } from '../../../utils/navigation/openTab';
import type { RedemptionQuestion } from './redemptionChoices';

/**
 * The `Record` type makes the compiler demand texts for each question, so a new
 * `RedemptionQuestion` needs an entry here.
 */
const TEXTS: Record<RedemptionQuestion, { title: TextKey; text: TextKey; button: TextKey }> = {
  redeemOnline: { title: 'deals.redeemOnlineTitle', text: 'deals.redeemOnlineDescription', button: 'common.confirm' },
  redeemInStore: {
    title: 'deals.redeemInstoreTitle',
    text: 'deals.redeemInstoreDescription',
    button: 'common.confirm',
  },
  swapCode: { title: 'deals.onlyOneDealPerOrder', text: 'deals.swapConfirmationText', button: 'dealDetails.swap' },
  swapCodeAndBag: {
    title: 'deals.onlyOneDealPerOrder',
    text: 'deals.swapOnlineToInstoreConfirmationText',
    button: 'dealDetails.swap',
  },
};

/** Renders its own backdrop, because the navigator provides a backdrop only for its own modals. */
function InstoreSheet({ onClose, ...sheet }: ConfirmationModalProps & { onClose: () => void }) {
  return (
    <NativeModal aria-label={sheet.title} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <ConfirmationModal showDrawer {...sheet} onPressCancel={onClose} onRequestClose={onClose} />
      </View>
    </NativeModal>
  );
}

type ConfirmationProps = { question: RedemptionQuestion; onConfirm: () => void; onClose: () => void };

/** Despite the name, also used for online redemptions. */
export function InstoreConfirmationModal({ question, onConfirm, onClose }: ConfirmationProps) {
  const { title, text, button } = TEXTS[question];
  return (
    <InstoreSheet
      modalTestId="InstoreConfirmationModal"
      subtitle={t('deals.navTitle')}
      title={t(title)}
      description={t(text)}
      cancelButtonText={t('common.cancel')}
      confirmButtonText={t(button)}
      onPressConfirm={onConfirm}
      onClose={onClose}
    />
  );
}

export function DealsInstoreErrorModal({ message, onClose }: { message: string; onClose: () => void }) {
  // `onClose` lets the caller clear its error first; otherwise the deal page would go on rendering
  // this sheet for as long as it stays mounted.
  function backToDeals() {
    onClose();
    openDeals();
  }

  return (
    <InstoreSheet
      subtitle={t('dealDetails.errorSubtitle')}
      title={t('dealDetails.errorTitle')}
      description={message}
      confirmButtonText={t('dealDetails.tryAgain')}
      onPressConfirm={backToDeals}
      onClose={onClose}
    >
      <Informational style={styles.drawing} />
    </InstoreSheet>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  drawing: { alignSelf: 'center', marginVertical: 16 },
});
