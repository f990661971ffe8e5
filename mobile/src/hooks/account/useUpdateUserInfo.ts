import { EUpdatingFlow, EUserDataFixedCacheKey, failureKind } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { EModalScreens } from '../../config/navigation/routes';
import { t, tUnchecked } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { showCallFailure } from '../../utils/texts/showCallFailure';

const { useUpdateUserInfoMutation } = queryApi.hooks;

export function useUpdateUserInfo() {
  const navigation = useNavigation();
  const profile = useAppSelector(select.user.customerInfo);
  const closesAfterSaving = useBrandFlag(BRAND_IDS.Nobix);
  const [updateUserInfo, call] = useUpdateUserInfoMutation({
    fixedCacheKey: EUserDataFixedCacheKey.UPDATE_USER_DEFAULT,
  });

  /** Resolves with `true` if the profile was saved. */
  async function postUserInfo(request: Parameters<typeof updateUserInfo>[0], callerName?: string) {
    const { data, error } = await updateUserInfo(request);
    if (!data) {
      const { firstName, lastName } = request.payload;
      const hasNames = (firstName ?? profile.firstName) && (lastName ?? profile.lastName);
      const lacksName = !hasNames && failureKind(error) === 'rejected';
      if (lacksName) navigation.navigate('EDIT_CUSTOMER_INFO');
      showCallFailure(error, lacksName ? t('profile.nameMissing') : undefined);
      return false;
    }

    const { updatingFlow = EUpdatingFlow.PROFILE, toastMessage } = request.meta ?? {};
    const isProfileEdit = updatingFlow === EUpdatingFlow.PROFILE && callerName !== EModalScreens.EDIT_CUSTOMER_INFO;
    if (closesAfterSaving && isProfileEdit) navigation.goBack();
    if (toastMessage?.key) showToast(tUnchecked(toastMessage.key, toastMessage.options));
    return true;
  }

  return { ...call, postUserInfo };
}
