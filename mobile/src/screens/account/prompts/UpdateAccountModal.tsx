/*
 * Chooses the form to show from the stored profile and the names typed so far, without a step
 * counter. Each render runs `step` again, so a save that updates the profile in the store also
 * moves the customer on to the next form. Names are held back only while the phone number is
 * missing too, and then both are saved together.
 */
import { EUpdatingFlow, type ProfileChanges } from '@corvane/core';
import { type ComponentProps, useState } from 'react';
import { NobixBGAuth0Placeholder } from '../../../assets/images/pictures';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useOnceWhenFocused } from '../../../hooks/screen/useOnceWhenFocused';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import {
  areTermsAccepted,
  checkRequiredProfileData,
  isPhoneNumberMissing,
} from '../../../utils/account/profileCompleteness';
import { openHome } from '../../../utils/navigation/openTab';
import { PanelPage } from '../PanelPage';
import { AccountNamesForm, type CustomerNames } from './AccountNamesForm';
import { AccountPhoneForm } from './AccountPhoneForm';
import { AccountTAndCAgree } from './AccountTAndCAgree';

const META = { updatingFlow: EUpdatingFlow.PROMPT, toastMessage: { key: 'toast.customerInfoUpdated' } };

const BACKDROP = byBrand<ComponentProps<typeof PanelPage>>(
  { [BRAND_IDS.Nobix]: { backgroundColor: palette.secondary.light, picture: NobixBGAuth0Placeholder, half: 'bottom' } },
  { backgroundColor: palette.common.bannerBackground, half: 'top' },
);

/** Shows up to three forms in turn. Each asks for something that the customer's profile lacks. */
export function UpdateAccountModal() {
  const profile = useAppSelector(select.user.userDetails);
  const { postUserInfo } = useUpdateUserInfo();
  // Saved later, together with the phone number.
  const [typedNames, setTypedNames] = useState<CustomerNames>();

  // `checkRequiredProfileData` is true while data is missing. Another device may complete the profile.
  useOnceWhenFocused(!checkRequiredProfileData(profile), openHome);

  const lacksPhone = isPhoneNumberMissing(profile.phones);
  // When the saved profile is complete, `addUpdateUserFromPromptListener` closes this form.
  const save = (payload: ProfileChanges) => void postUserInfo({ payload, meta: META });

  // The order matters: names, phone, then terms. If the last name and the phone are missing, the
  // names form only sets `typedNames`, the phone form saves the names and the number together, and
  // the terms follow once the stored profile has a phone.
  function step() {
    // When only names are missing they are saved at once and `typedNames` stays unset. This form
    // therefore remains until the store has both names, also after a failed save.
    if (!typedNames && !(profile.firstName && profile.lastName))
      return <AccountNamesForm profileData={profile} onSubmit={lacksPhone ? setTypedNames : save} />;
    // If the profile already had both names, `typedNames` is undefined, its spread adds nothing
    // and the payload is only the phone.
    if (lacksPhone)
      return <AccountPhoneForm changes={typedNames} onSubmit={({ phone }) => save({ ...typedNames, phone })} />;
    return areTermsAccepted(profile.termsAndConditions) ? null : <AccountTAndCAgree onSubmit={save} />;
  }

  return <PanelPage {...BACKDROP}>{step()}</PanelPage>;
}
