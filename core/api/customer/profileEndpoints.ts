/*
 * Defines the endpoints for the customer's profile, avatar, name check, teams survey, store tap
 * list and phone codes. Single requests are plain `query` objects, while endpoints with several
 * steps or their own failure handling use `createQueryFn` and mostly hand `call` and `config` on
 * to a helper. The survey query and its mutation are linked by the `TEAMS` tag, so a successful
 * save makes a cached survey stale. Retry behavior is chosen per endpoint through `extraOptions`.
 */
import { encryptWithPassphrase } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { ESource_Type, EUpdatingFlow } from '../../domain/enums/account';
import { ETagTypes } from '../../domain/enums/requestCache';
import type {
  CustomerProfile,
  MfaSendOtpRequest,
  MfaVerifyOtpRequest,
  ProfileChanges,
  SurveyReply,
  TeamsChange,
  TeamsSurvey,
  UserDetails,
} from '../../domain/records/customer';
import type { LocalTapList } from '../../domain/records/store';
import { apptentiveCustomerPersonData } from '../../feedback/personData';
import { failureKind } from '../../rules/errors/failureKind';
import { CallFailure, createQueryFn } from '../client/call';
import { afterSuccess, invalidatesOnSuccess } from '../client/followUps';
import type { ApiEndpointBuilder } from '../client/request';
import { tapListRequest } from '../stores/storeRequests';
import { phoneCodeRequest } from './phoneCodeRequest';
import { readProfileAfterSaves, removeAvatar, updateProfile, uploadAvatar } from './profile';
import { saveTeams, surveyRequest } from './teams';
import { toLowerCaseWords } from './toLowerCaseWords';

/** `meta` is only for the app, such as the message after the save. */
type UpdateUserInfoArgs = {
  payload: ProfileChanges;
  meta?: { toastMessage?: { key: string; options?: Record<string, string | number> }; updatingFlow?: EUpdatingFlow };
};
/**
 * `uploadProfileAvatar` hands on only `payload.uri`. The `meta` value never reaches the request.
 */
type UploadAvatarArgs = { payload: { uri: string }; meta?: ESource_Type };
/**
 * Unlike the other `meta` types here, this one is used by its endpoint: `mfaVerifyOtp` calls
 * `onSuccess` after a successful check.
 */
type VerifyOtpArgs = { payload: MfaVerifyOtpRequest; meta?: { onSuccess?: () => void; updatingFlow?: EUpdatingFlow } };

export function profileEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;
  const extraOptions = { canUseV3 };
  // Repeats `canUseV3`, because an endpoint takes a single `extraOptions` object and nothing here
  // merges the two.
  const withoutRetries = { canUseV3, maxRetries: 0 };

  return {
    getUserInfo: build.query<CustomerProfile, void>({
      queryFn: createQueryFn(async (_, call) => {
        // The profile must be read first, because the next step needs its `customerId`. That step
        // is awaited, so the query resolves only after it, and a rejection there would fail the
        // query although the profile was read.
        const profile = await readProfileAfterSaves(call, config);
        await apptentiveCustomerPersonData(profile.customerId);
        // A missing or null `termsAndConditions` becomes an empty object, so readers of the result
        // can look up its fields without a null check.
        return { ...profile, termsAndConditions: profile.termsAndConditions ?? {} };
      }),
      // Retry even after a lost connection. Without the profile, checkout would lack the member's name.
      extraOptions: { canUseV3, allowRetries: true },
    }),

    updateUserInfo: build.mutation<UserDetails, UpdateUserInfoArgs>({
      queryFn: createQueryFn(({ payload }, call) => updateProfile(payload, call, config)),
      extraOptions,
    }),

    removeUserAvatar: build.mutation<UserDetails, void>({
      queryFn: createQueryFn((_, call) => removeAvatar(call, config)),
      extraOptions,
    }),

    uploadProfileAvatar: build.mutation<UserDetails, UploadAvatarArgs>({
      queryFn: createQueryFn(({ payload }, call) => uploadAvatar(payload.uri, call, config)),
      extraOptions,
    }),

    /** Resolves with false if the back end rejects the name as offensive. Fails if the name couldn't be checked. */
    postNameProfanityValidation: build.mutation<boolean, string>({
      queryFn: createQueryFn(async (name, call) => {
        // The name has to be reduced to plain words before it is encrypted, because the words
        // can't be changed afterwards. Case, accents and apostrophes therefore make no difference
        // to the text that is checked.
        const body = { stringForValidation: encryptWithPassphrase(toLowerCaseWords(name), config.cryptoKey) };
        const url = '/customer/account/customerNameValidation';
        // `send` hands back the error instead of throwing it, so the next lines can tell a
        // rejected name from a check that didn't work.
        const { error } = await call.send({ url, method: 'POST', body, isResponseBodyOptional: true });
        // Only a `rejected` failure is an answer about the name. Without this line, any other
        // failure would also resolve with false and make an unchecked name look offensive.
        if (error && failureKind(error) !== 'rejected') throw new CallFailure(error);
        return !error;
      }),
      extraOptions: withoutRetries,
    }),

    getMyTeamsSurvey: build.query<TeamsSurvey | null, void>({
      // Because a 404 is accepted, the result type includes `null`, and callers must handle a
      // missing survey.
      query: () => ({ ...surveyRequest(config), acceptsNotFound: true }),
      providesTags: [ETagTypes.TEAMS],
      extraOptions,
    }),

    putMyTeamsSurvey: build.mutation<SurveyReply[], TeamsChange>({
      queryFn: createQueryFn((change, call) => saveTeams(change, call, config)),
      invalidatesTags: invalidatesOnSuccess(ETagTypes.TEAMS),
      extraOptions: { canUseV3, maxRetries: 1 },
    }),

    getUserStoreTapList: build.query<LocalTapList, { locationId: string }>({
      query: tapListRequest,
      extraOptions: withoutRetries,
    }),

    postValidatePhone: build.mutation<{ isValid: boolean }, { phoneNumber: string; countryCode: string }>({
      // `brandId` goes into `params`, while the phone number and the country code stay in the
      // body.
      query: (body) => ({ url: '/customer/account/customer-verification', method: 'POST', params: { brandId }, body }),
      extraOptions,
    }),

    mfaSendOtp: build.mutation<unknown, MfaSendOtpRequest>({
      query: (body) => phoneCodeRequest('/notification/mfa-send-otp', body, config, 'isValid'),
      extraOptions: withoutRetries,
    }),

    mfaVerifyOtp: build.mutation<unknown, VerifyOtpArgs>({
      // Only check `valid` and `verified` here. In `mfaSendOtp`, both may be false, because no code was entered yet.
      query: ({ payload }) =>
        phoneCodeRequest('/notification/mfa-verify-otp', payload, config, 'isValid', 'valid', 'verified'),
      onQueryStarted: afterSuccess((_response, { meta }) => meta?.onSuccess?.()),
      // A code is valid only once. After a lost response, a retry would report a correct code as wrong.
      extraOptions: withoutRetries,
    }),
  };
}
