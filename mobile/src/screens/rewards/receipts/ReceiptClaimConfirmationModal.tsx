/*
 * Follows a receipt claim to its end: one route shows progress, success or failure, depending on
 * the state of the mutation. The claim is started elsewhere, and this screen reads its shared
 * result; only after a failure with an unknown outcome can it send the claim again. The success
 * and error views log their outcome when they appear and close through a common hook, which
 * navigates first and then clears the stored claim data. The variant in the route's parameters
 * decides on pictures, texts and the form to go back to.
 */
import { EConfirmationModalVariant, mapToErrorMessage, unknownOutcomeMessage } from '@corvane/core';
import { ConfirmationModal, Image, Loader } from '@corvane/ui-kit';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  logRewardScanFailure,
  logRewardScanSuccess,
  logScanFailed,
  logScanReceipt,
} from '../../../analytics/events/receipts';
import { SuccessfulScan, UnsuccessfulScan } from '../../../assets/images/pictures';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import type { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { CLAIM_OPTIONS, CLAIM_ROUTES, useClaimReceipt } from './claim';
import { claimTextStyles } from './claimTextStyles';

const { usePostReceiptClaimNumberMutation } = queryApi.hooks;

type Props = { modalVariant: EConfirmationModalVariant };

/**
 * Scans get pictures and texts of their own; the other variants share the common ones.
 */
const isScan = ({ modalVariant }: Props) => modalVariant === EConfirmationModalVariant.SCAN_QR_CODE;

/** Also shown while the claim is in progress, and after a failure. */
export function ReceiptClaimConfirmationModal({
  route,
}: ScreenProps<'REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL'>) {
  const { modalVariant, claimNumber } = route.params;
  // The trigger is left out because this hook only reads. `CLAIM_OPTIONS` ties it to the claim
  // sent elsewhere; without a shared key, a mutation hook sees only the requests it has started
  // itself.
  const [, claim] = usePostReceiptClaimNumberMutation(CLAIM_OPTIONS);
  const sendClaim = useClaimReceipt(modalVariant);

  // A retry is offered only if the error leaves the outcome open, and it sends the same claim
  // number again. For other errors `onClaimAgain` stays undefined, and the button leads back to a
  // form.
  if (claim.isError)
    return (
      <ReceiptClaimErrorModal
        modalVariant={modalVariant}
        errorMessage={mapToErrorMessage(claim.error)}
        onClaimAgain={unknownOutcomeMessage(claim.error) ? () => void sendClaim(claimNumber) : undefined}
      />
    );
  // Don't use `select.user.earnedPointsAmount`, which becomes 0 while the modal is still closing.
  if (claim.isSuccess)
    return <SuccessModal modalVariant={modalVariant} points={String(claim.data.pointsInfo?.balanceAmount ?? 0)} />;
  // Covers each state that is neither an error nor a success, including a claim that hasn't
  // started yet.
  return <InProgressModal modalVariant={modalVariant} />;
}

function useCloseOutcome() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  // With `next`, the modal is replaced by that screen, so going back from there doesn't return to
  // a finished claim. Without it, the modal just closes.
  return ({ next, log }: { next?: EModalScreens; log?: () => void } = {}) => {
    log?.();
    if (next) navigation.dispatch(StackActions.replace(next));
    else navigation.goBack();
    // Comes last, after the navigation has been requested, and runs for each way of closing an
    // outcome, so the data of this claim isn't left for the next one.
    dispatch(slices.userData.actions.clearPostReceiptClaimNumberData());
  };
}

function InProgressModal(props: Props) {
  // Closes without clearing any claim data, unlike the outcome modals, because the request is
  // still running.
  const { goBack } = useNavigation();

  // The two styles on the spinner's box are merged in order: `spinner` overrides the width of 45
  // with 72, and the margins of `picture` remain.
  return (
    <ConfirmationModal
      subtitle={t('receiptDetailsFlowInProgressModal.subtitle')}
      title={t('receiptDetailsFlowInProgressModal.title')}
      description={t('receiptDetailsFlowInProgressModal.description')}
      cancelButtonText={t('receiptDetailsFlowInProgressModal.buttonText')}
      // The modal shows a "Stop" button, but a sent claim can't be cancelled.
      onPressCancel={() => undefined}
      onRequestClose={goBack}
      styles={SHEET}
    >
      {isScan(props) ? (
        <View style={[styles.picture, styles.spinner]}>
          <Loader isActive variant="SpinnerLoader" styles={{ spinner: styles.spinner }} />
        </View>
      ) : null}
    </ConfirmationModal>
  );
}

function SuccessModal(props: Props & { points: string }) {
  const { modalVariant, points } = props;
  const closeOutcome = useCloseOutcome();
  // The button and a request to close do the same, so the event is logged either way.
  const close = () => closeOutcome({ log: logScanReceipt });

  // Tied to the values it logs, so a re-render with the same points doesn't log the success again.
  useEffect(() => {
    logRewardScanSuccess(points, modalVariant);
  }, [points, modalVariant]);

  return (
    <ConfirmationModal
      subtitle={t(`receiptDetailsFlowSuccessModal.${isScan(props) ? 'scan' : 'common'}.subtitle`)}
      title={t('receiptDetailsFlowSuccessModal.common.title', { points })}
      description={t('receiptDetailsFlowSuccessModal.common.description')}
      cancelButtonText={t('receiptDetailsFlowSuccessModal.common.buttonText')}
      onPressCancel={close}
      onRequestClose={close}
      styles={SHEET}
    >
      {isScan(props) ? <Image source={SuccessfulScan} resizeMode="contain" style={styles.picture} /> : null}
    </ConfirmationModal>
  );
}

/**
 * Its presence switches the error modal to the texts for an unknown outcome and changes what the
 * main button does.
 */
type ErrorProps = Props & {
  errorMessage: string;
  /** Only set if the app doesn't know whether the member has received the points. */
  onClaimAgain?: () => void;
};

function ReceiptClaimErrorModal(props: ErrorProps) {
  const { modalVariant, errorMessage, onClaimAgain } = props;
  const closeOutcome = useCloseOutcome();
  // Names the branch of the translations, so each of these texts must exist under both `scan` and
  // `common`.
  const texts = isScan(props) ? 'scan' : 'common';

  useEffect(() => {
    logRewardScanFailure(errorMessage, modalVariant);
  }, [errorMessage, modalVariant]);

  // The cancel slot holds the main action: it repeats the claim if the outcome is unknown, and
  // otherwise replaces the modal with the form of the same variant. `CLAIM_ROUTES` therefore needs
  // an entry for each variant. The second button has a label only for scans and leads to typing
  // the claim number instead. An empty error message falls back to the general description.
  return (
    <ConfirmationModal
      subtitle={t(onClaimAgain ? 'outcomeUnknown.subtitle' : `receiptDetailsFlowErrorModal.${texts}.subtitle`)}
      title={t(onClaimAgain ? 'outcomeUnknown.title' : `receiptDetailsFlowErrorModal.${texts}.title`)}
      description={errorMessage || t('receiptDetailsFlowErrorModal.common.description')}
      cancelButtonText={t('receiptDetailsFlowErrorModal.common.buttonText')}
      onPressCancel={onClaimAgain ?? (() => closeOutcome({ next: CLAIM_ROUTES[modalVariant] }))}
      confirmButtonText={isScan(props) ? t('receiptDetailsFlowErrorModal.scan.secondaryButtonText') : undefined}
      onPressConfirm={() => closeOutcome({ next: CLAIM_ROUTES.CLAIM_NUMBER, log: logScanFailed })}
      onRequestClose={() => closeOutcome()}
      styles={SHEET}
    >
      {isScan(props) ? <Image source={UnsuccessfulScan} resizeMode="contain" style={styles.picture} /> : null}
    </ConfirmationModal>
  );
}

/**
 * Shared by the three modals, so the layout of texts and buttons stays the same when one state
 * replaces another.
 */
const SHEET = { ...claimTextStyles, buttonsContainer: { marginVertical: 20 }, filledButton: { paddingHorizontal: 25 } };

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 45, height: 72, marginTop: 12, marginBottom: 32 },
  spinner: { width: 72, height: 72 },
});
