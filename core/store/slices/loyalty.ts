import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { ECertificateStatuses } from '../../domain/enums/loyalty';
import { logoutSuccess } from '../actions/auth';
import { matchFailed } from '../matchFailed';
import { communicationModalsInitialState, rewardsCatalogInitialState, rewardsInitialState } from '../state/loyalty';

export const createGuestRewardsSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'rewards',
    initialState: rewardsInitialState,
    reducers: {},
    extraReducers: (builder) =>
      builder
        .addMatcher(endpoints.getGuestRewards.matchFulfilled, (_state, { payload }) => payload)
        .addMatcher(matchFailed(endpoints.getGuestRewards), () => rewardsInitialState),
  });

export const createRewardsCatalogSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'rewardsCatalog',
    initialState: rewardsCatalogInitialState,
    reducers: {},
    extraReducers: (builder) =>
      builder
        // Delete the catalog, because it also contains the certificates that the customer has bought.
        .addCase(logoutSuccess, () => rewardsCatalogInitialState)
        .addMatcher(
          isAnyOf(endpoints.getRewardsCatalog.matchFulfilled, endpoints.returnCertificateForRewards.matchFulfilled),
          (state, { payload }) => {
            state.rewardsCategories = payload;
          },
        )
        .addMatcher(endpoints.purchaseCertificate.matchFulfilled, (state, { payload }) => {
          state.rewardsCategories = payload.rewardsCertificates;
        })
        // The payload contains the customer's rewards, but not the catalog. So change the certificate's status here.
        .addMatcher(endpoints.returnCertificate.matchFulfilled, ({ rewardsCategories }, { meta }) => {
          for (const certificate of rewardsCategories?.flatMap(({ certificates }) => certificates) ?? []) {
            if (certificate.certificateNumber !== meta.arg.originalArgs) continue;
            certificate.status = ECertificateStatuses.PENDING_CANCELLATION;
          }
        }),
  });

type ModalShowing = { customerId: string; modalType: string; variables?: string[] };

/** Modals about the rewards program, and which of them each customer has seen. */
export const createCommunicationModalsSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'communicationModals',
    initialState: communicationModalsInitialState,
    reducers: {
      setShownModal({ customerModals }, { payload }: PayloadAction<ModalShowing>) {
        const { customerId, modalType, variables } = payload;
        const history = (customerModals[customerId]?.shownModals ?? []).map((entry) =>
          typeof entry === 'string' ? { type: entry, variables: [] } : entry,
        );
        const earlier = history.find(({ type }) => type === modalType);
        const latest = { type: modalType, variables: [...(earlier?.variables ?? []), ...(variables ?? [])] };
        customerModals[customerId] = { shownModals: [...history.filter((entry) => entry !== earlier), latest] };
      },
      setShownSessionFlag(state, { payload }: PayloadAction<{ flag?: boolean }>) {
        state.shownSessionFlag = payload.flag ?? false;
      },
    },
    extraReducers: (builder) =>
      builder.addMatcher(endpoints.getAssembledData.matchFulfilled, (state, { payload }) => {
        state.items = payload.communicationModals?.items ?? [];
      }),
  });
