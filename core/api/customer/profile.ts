import { getNationalPhoneNumber, getPhoneNumberFormatted } from '@corvane/format';
import { photoPart } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { CustomerProfile, ProfileBody, ProfileChanges, UserDetails } from '../../domain/records/customer';
import * as selectUser from '../../select/user';
import { profileSaved } from '../../store/actions/userData';
import type { Call } from '../client/inSteps';

/** The endpoint declares `allowRetries`: without the profile, a member has no name at checkout. */
export async function readProfile(call: Call, { brandId }: CoreConfig): Promise<CustomerProfile> {
  const sent = await call.request<Partial<CustomerProfile>>({
    url: '/retrieveCustomerinfo',
    params: { brandId, isIncludeTandC: true },
  });
  return {
    firstName: sent.firstName ?? '',
    lastName: sent.lastName ?? '',
    email: sent.email ?? '',
    birthDate: sent.birthDate ?? '',
    phones: sent.phones ?? [],
    preferences: sent.preferences ?? {},
    ...(sent.createdDate && { createdDate: sent.createdDate }),
    references: sent.references ?? [],
    segments: sent.segments ?? [],
    customerId: sent.customerId ?? '',
    profileAvatarUrl: sent.profileAvatarUrl ?? '',
    termsAndConditions: sent.termsAndConditions ?? undefined,
  };
}

let lastSave: Promise<unknown> = Promise.resolve();

/** Sends the stored profile with these changes, and gives the details as they are then. */
function saveProfile(
  changesTo: (stored: UserDetails) => ProfileBody,
  call: Call,
  config: CoreConfig,
): Promise<UserDetails> {
  const stored = () => selectUser.userDetails(call.state());

  async function save() {
    // The whole profile is sent, so one that has not been read yet would lose its birthday and preferences.
    if (!stored().customerId) call.dispatch(profileSaved(await readProfile(call, config)));
    const { firstName, lastName, phones, birthDate, preferences } = stored();
    const changed = { firstName, lastName, phones, birthDate, preferences, ...changesTo(stored()) };
    const body = { ...changed, birthDate: changed.birthDate || undefined };
    await call.request({ url: '/customerInfo', method: 'PUT', params: { brandId: config.brandId }, body });
    call.dispatch(profileSaved(body));
    return stored();
  }
  // A save sends the whole profile, so it would undo another one that it has not seen.
  const saving = lastSave.then(save);
  lastSave = saving.catch(() => undefined);
  return saving;
}

export function updateProfile(changes: ProfileChanges, call: Call, config: CoreConfig): Promise<UserDetails> {
  const { phone } = changes;

  function changesTo(stored: UserDetails) {
    const isNewNumber =
      !!phone && getNationalPhoneNumber(phone) !== getNationalPhoneNumber(selectUser.activePhone(call.state()));
    return {
      firstName: changes.firstName ?? stored.firstName,
      lastName: changes.lastName ?? stored.lastName,
      phones: isNewNumber ? [{ number: getPhoneNumberFormatted(phone), isPreferred: true }] : stored.phones,
      birthDate: changes.birthDate ?? stored.birthDate,
      preferences: changes.preferences ?? stored.preferences,
      profileAvatarUrl: changes.profileAvatarUrl ?? stored.profileAvatarUrl,
      termsAndConditions: changes.termsAndConditions ?? stored.termsAndConditions,
    };
  }
  return saveProfile(changesTo, call, config);
}

const AVATAR_PATH = '/customer/account/avatar';

export async function removeAvatar(call: Call, config: CoreConfig): Promise<UserDetails> {
  const { profileAvatarUrl, defaultProfileAvatarUrl } = selectUser.userDetails(call.state());
  await call.request({ url: AVATAR_PATH, method: 'DELETE', params: { avatarPath: profileAvatarUrl } });
  return saveProfile(() => ({ profileAvatarUrl: defaultProfileAvatarUrl }), call, config);
}

export async function uploadAvatar(uri: string, call: Call, config: CoreConfig): Promise<UserDetails> {
  const body = new FormData();
  body.append('file', await photoPart(uri, 'avatar'));
  const { profileAvatarUrl } = await call.request<{ profileAvatarUrl?: string }>({
    url: AVATAR_PATH,
    method: 'POST',
    body,
  });
  if (!profileAvatarUrl) throw new Error('The upload gave no address');
  return saveProfile(() => ({ profileAvatarUrl }), call, config);
}
