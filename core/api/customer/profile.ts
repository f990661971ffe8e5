import { getNationalPhoneNumber, getPhoneNumberFormatted } from '@corvane/format';
import { createPhotoPart, createQueue } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { EPromotionsOptions } from '../../domain/enums/account';
import type {
  CustomerPhone,
  CustomerProfile,
  ProfileBody,
  ProfileChanges,
  UserDetails,
} from '../../domain/records/customer';
import { acceptsOffersBy, getMarketingChannels, isChannelOfType } from '../../rules/account/marketingChannels';
import * as selectUser from '../../select/user';
import { profileSaved } from '../../store/actions/userData';
import type { Call } from '../client/call';

/** Inside a save, don't use `readProfileAfterSaves`, because it would wait forever for this save to end. */
export async function readProfile(call: Call, { brandId }: CoreConfig): Promise<CustomerProfile> {
  const sent = await call.sendOrThrow<Partial<CustomerProfile>>({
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

const saves = createQueue();

/** Waits for all running saves, so that the profile isn't stale. */
export async function readProfileAfterSaves(call: Call, config: CoreConfig): Promise<CustomerProfile> {
  const awaitedSave = saves.lastJob();
  await awaitedSave;
  const profile = await readProfile(call, config);
  const hasNewSave = awaitedSave !== saves.lastJob();
  return hasNewSave ? readProfileAfterSaves(call, config) : profile;
}

function saveProfile(
  changesTo: (profile: CustomerProfile) => ProfileBody,
  call: Call,
  config: CoreConfig,
): Promise<UserDetails> {
  return saves.run(async () => {
    // The request must also contain unchanged fields, and the phone's copy of them may be stale.
    const profile = await readProfile(call, config);
    const { firstName, lastName, phones, birthDate, preferences } = profile;
    const changed = { firstName, lastName, phones, birthDate, preferences, ...changesTo(profile) };
    const body = { ...changed, birthDate: changed.birthDate || undefined };
    const params = { brandId: config.brandId };
    await call.sendOrThrow({ url: '/customerInfo', method: 'PUT', params, body, isResponseBodyOptional: true });
    call.dispatch(profileSaved({ ...profile, ...body }));
    return selectUser.userDetails(call.state());
  });
}

function changedPhones({ phones }: CustomerProfile, phone?: string): CustomerPhone[] {
  const active = phones.find(({ isPreferred }) => isPreferred)?.number ?? '';
  const isNew = !!phone && getNationalPhoneNumber(phone) !== getNationalPhoneNumber(active);
  return isNew ? [{ number: getPhoneNumberFormatted(phone), isPreferred: true }] : phones;
}

function changedPreferences({ preferences }: CustomerProfile, { zipCode, marketing }: ProfileChanges) {
  const changed = { ...preferences, ...(zipCode !== undefined && { postalCode: zipCode }) };
  if (!marketing) return changed;
  const current = getMarketingChannels(preferences);
  const areStrings = current.some((channel) => typeof channel === 'string');
  const types = Object.values(EPromotionsOptions);
  const kept = current.filter(
    (channel) => !types.some((type) => marketing[type] === false && isChannelOfType(channel, type)),
  );
  const added = types
    .filter((type) => marketing[type] && !acceptsOffersBy(type, preferences))
    .map((type) => (areStrings ? type : { type }));
  return { ...changed, marketing: [...kept, ...added] };
}

export function updateProfile(changes: ProfileChanges, call: Call, config: CoreConfig): Promise<UserDetails> {
  const changesTo = (profile: CustomerProfile) => ({
    firstName: changes.firstName ?? profile.firstName,
    lastName: changes.lastName ?? profile.lastName,
    phones: changedPhones(profile, changes.phone),
    birthDate: changes.birthDate ?? profile.birthDate,
    preferences: changedPreferences(profile, changes),
    profileAvatarUrl: changes.profileAvatarUrl ?? profile.profileAvatarUrl,
    termsAndConditions: changes.termsAndConditions ?? profile.termsAndConditions,
  });
  return saveProfile(changesTo, call, config);
}

const AVATAR_PATH = '/customer/account/avatar';

export async function removeAvatar(call: Call, config: CoreConfig): Promise<UserDetails> {
  const { profileAvatarUrl, defaultProfileAvatarUrl } = selectUser.userDetails(call.state());
  const params = { avatarPath: profileAvatarUrl };
  await call.sendOrThrow({ url: AVATAR_PATH, method: 'DELETE', params, isResponseBodyOptional: true });
  return saveProfile(() => ({ profileAvatarUrl: defaultProfileAvatarUrl }), call, config);
}

export async function uploadAvatar(uri: string, call: Call, config: CoreConfig): Promise<UserDetails> {
  const body = new FormData();
  body.append('file', await createPhotoPart(uri, 'avatar'));
  const { profileAvatarUrl } = await call.sendOrThrow<{ profileAvatarUrl?: string }>({
    url: AVATAR_PATH,
    method: 'POST',
    body,
  });
  if (!profileAvatarUrl) throw new Error('The response has no URL of the uploaded picture');
  return saveProfile(() => ({ profileAvatarUrl }), call, config);
}
