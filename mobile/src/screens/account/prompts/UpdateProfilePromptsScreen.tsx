/*
 * Gives the prompt forms and the phone code screen a stack of their own, with one loader over
 * both. The forms start the saves, and this component only reads `isLoading` to show them. The
 * loader is outside the navigator, so it doesn't depend on which of the two screens is open.
 */
import { HeaderButtonLeft, Loader } from '@corvane/ui-kit';
import { BrandVerifierLogo } from '../../../assets/images/brandImages';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { createStack } from '../../../navigation/createStack';
import { useCorvaneModalHeader } from '../../../navigation/headers/useCorvaneModalHeader';
import { openHome } from '../../../utils/navigation/openTab';
import { PHONE_CODE_SCREEN_OPTIONS } from '../phoneCode/codeScreenOptions';
import { VerifyYourIdentityScreen } from '../phoneCode/VerifyYourIdentityScreen';
import { UpdateAccountModal } from './UpdateAccountModal';

const { Navigator, Screen } = createStack();

/**
 * For Nobix the spread of `false` below adds no `fill`, so its logo doesn't take the header's
 * tint.
 */
const hasDarkHeader = !isBrandIn(BRAND_IDS.Nobix);

/** When the profile is complete, a listener (`userDataListeners.ts`) closes this screen. */
export function UpdateProfilePromptsScreen() {
  const header = useCorvaneModalHeader();
  const { isLoading } = useUpdateUserInfo();

  return (
    <>
      <Navigator screenOptions={{ ...header, headerMode: 'screen' }}>
        <Screen
          name="UPDATE_PROFILE_FORMS"
          component={UpdateAccountModal}
          options={{
            title: '',
            headerTitle: ({ tintColor }) => (
              <BrandVerifierLogo width={70} height={40} {...(hasDarkHeader && { fill: tintColor })} />
            ),
            // The forms are the first screen of this stack, with nothing before them to go back to
            // here, so the close button opens the home tab.
            headerLeft: ({ tintColor }) => <HeaderButtonLeft closeButton iconColor={tintColor} onPress={openHome} />,
          }}
        />
        <Screen
          name="MFA_VERIFY"
          component={VerifyYourIdentityScreen}
          options={{
            ...PHONE_CODE_SCREEN_OPTIONS,
            // Passes on the `onPress` that the header supplies, where the forms screen replaces it
            // with `openHome`.
            headerLeft: ({ tintColor, onPress }) => <HeaderButtonLeft iconColor={tintColor} onPress={onPress} />,
          }}
        />
      </Navigator>
      {/* Keep the forms mounted. If the save fails, they must still contain what the customer has typed. */}
      <Loader isActive={isLoading} />
    </>
  );
}
