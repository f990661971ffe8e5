import {
  ECertificateStatuses,
  ECommunicationModalType,
  ETierCodes,
  EYourRewardsTypes,
  getFilteredReplies,
  type ListenerRegistrar,
  normalizeModalId,
  type RootState,
  type ShownModal,
  type StoreState,
} from '@corvane/core';
import { queueAnnouncement } from '../../queueAnnouncement';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { getFirstNonShownSoonestToExpireUnredeemedCertificate } from './expiringCertificates';
import { type CustomerFacts, getCommunicationModalWithHighestPriority } from './modalRules';
import { showCommunicationModal } from './showCommunicationModal';

function customerFactsOf(state: RootState): CustomerFacts {
  const { user } = select;
  return {
    isLoggedIn: user.isLoggedIn(state),
    isEnrolled: (user.NKV_currentTierInfo(state).code ?? ETierCodes.LEGACY) !== ETierCodes.LEGACY,
    hasFavoriteTeam:
      getFilteredReplies(user.getMyTeamsSurveyQuestions(state), user.getMyTeamsSurveyReplies(state)).length > 0,
    tiers: user.NKV_customerTierStatuses(user.customerId(state))(state),
    certificates: user
      .currentRewards(state)
      .filter(
        ({ rewardType, status }) =>
          rewardType === EYourRewardsTypes.CERTIFICATE && status !== ECertificateStatuses.PENDING_CANCELLATION,
      ),
  };
}

const shownModalsOf = (state: RootState): ShownModal[] =>
  (select.communicationModals.NKV_shownModals(select.user.customerId(state))(state) ?? []).map((entry) =>
    typeof entry === 'string' ? { type: entry, variables: [] } : entry,
  );

const addCreateResetShownModalFlagListener: ListenerRegistrar = (startListening, _config, { communicationModals }) =>
  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch }) {
      dispatch(communicationModals.actions.setShownSessionFlag({ flag: false }));
    },
  });

const addShowCommunicationModalListener: ListenerRegistrar = (startListening, config, { communicationModals }) => {
  if (!config.torchinRewardsEnabled) return;
  const { setShownSessionFlag, setShownModal } = communicationModals.actions;
  startListening({
    actionCreator: showCommunicationModal,
    effect({ payload: { filterArr } }, { dispatch }) {
      function choose(state: StoreState) {
        if (select.communicationModals.NKV_shownSessionFlag(state)) return undefined;

        const now = Date.now();
        const candidates = select.communicationModals.NKV_modals(state).filter(({ id }) => filterArr.includes(id));
        const customer = customerFactsOf(state);
        const shown = shownModalsOf(state);
        const modal = getCommunicationModalWithHighestPriority(candidates, customer, shown, now);
        if (!modal) return undefined;

        const code =
          modal.id === ECommunicationModalType.UnredeemedCertificate &&
          getFirstNonShownSoonestToExpireUnredeemedCertificate(customer.certificates, shown, now);
        const customerId = select.user.customerId(state);
        const modalId = normalizeModalId(modal);
        dispatch(setShownSessionFlag({ flag: true }));
        dispatch(setShownModal({ customerId, modalType: modalId, variables: code ? [code] : [] }));
        return ['COMMUNICATION_MODAL', { modalId }] as const;
      }
      dispatch(queueAnnouncement(choose));
    },
  });
};

/** "Communication modals" show messages of the loyalty program. */
export const communicationModalsListeners = [addCreateResetShownModalFlagListener, addShowCommunicationModalListener];
