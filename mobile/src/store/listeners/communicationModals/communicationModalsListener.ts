import {
  ECommunicationModalType,
  ETierCodes,
  type ListenerApi,
  type ListenerRegistrar,
  type RootState,
  type ShownModal,
  type Slices,
} from '@corvane/core';
import { navigationRef } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { getFilteredReplies } from '../../../utils/account/surveyDefaults';
import { whenNavigationIsReady } from '../../../utils/navigation/whenNavigationIsReady';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { getFirstNonShownSoonestToExpireUnredeemedCertificate } from './expiringCertificates';
import { type CustomerFacts, getCommunicationModalWithHighestPriority, normalizeModalId } from './modalRules';
import { showCommunicationModal } from './showCommunicationModal';

function customerFactsOf(state: RootState): CustomerFacts {
  const { user } = select;
  return {
    isLoggedIn: user.isLoggedIn(state),
    isEnrolled: (user.NKV_currentTierInfo(state).code ?? ETierCodes.LEGACY) !== ETierCodes.LEGACY,
    hasFavoriteTeam:
      getFilteredReplies(user.getMyTeamsSurveyQuestions(state), user.getMyTeamsSurveyReplies(state)).length > 0,
    tiers: user.NKV_customerTierStatuses(user.customerId(state))(state),
    certificates: user.yourRewardsCertificates(state),
  };
}

const shownModalsOf = (state: RootState): ShownModal[] =>
  (select.communicationModals.NKV_shownModals(select.user.customerId(state))(state) ?? []).map((entry) =>
    typeof entry === 'string' ? { type: entry, variables: [] } : entry,
  );

const showCommunicationModalEffect =
  (slices: Slices) =>
  ({ payload: { filterArr } }: ReturnType<typeof showCommunicationModal>, { dispatch, getState }: ListenerApi) =>
    // Home asks as soon as it shows, which at the start is before the navigators are ready.
    whenNavigationIsReady(() => {
      const state = getState();
      if (select.communicationModals.NKV_shownSessionFlag(state)) return;

      const now = Date.now();
      const candidates = select.communicationModals.NKV_modals(state).filter(({ id }) => filterArr.includes(id));
      const customer = customerFactsOf(state);
      const shown = shownModalsOf(state);
      const modal = getCommunicationModalWithHighestPriority(candidates, customer, shown, now);
      if (!modal) return;

      const code =
        modal.id === ECommunicationModalType.UnredeemedCertificate &&
        getFirstNonShownSoonestToExpireUnredeemedCertificate(customer.certificates, shown, now);
      const { setShownSessionFlag, setShownModal } = slices.communicationModals.actions;
      const customerId = select.user.customerId(state);
      dispatch(setShownSessionFlag({ flag: true }));
      dispatch(setShownModal({ customerId, modalType: normalizeModalId(modal), variables: code ? [code] : [] }));
      navigationRef.current?.navigate(EModalScreens.COMMUNICATION_MODAL, { modalId: modal.id });
    });

const createResetShownModalFlagEffect =
  (slices: Slices) =>
  (_action: unknown, { dispatch }: ListenerApi) => {
    dispatch(slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
  };

const addCreateResetShownModalFlagListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({ predicate: isFirstRestore, effect: createResetShownModalFlagEffect(slices) });

const showCommunicationModalListener: ListenerRegistrar = (startListening, config, slices) => {
  if (!config.torchinRewardsEnabled) return;
  startListening({ actionCreator: showCommunicationModal, effect: showCommunicationModalEffect(slices) });
};

export const communicationModalsListener = [addCreateResetShownModalFlagListener, showCommunicationModalListener];
