import {
  EPromotionsOptions,
  EUpdatingFlow,
  EUserDataFixedCacheKey,
  mapToErrorMessage,
  type UserDetails,
} from '@corvane/core';
import { getPhoneNumberFormatted } from '@corvane/format';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { EModalScreens } from '../../config/navigation/routes';
import { tUnchecked } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { useUpdateUserInfoMutation } = queryApi.hooks;

/** Checkout's customer details follow the profile. */
const asCheckoutInputs = ({ firstName = '', lastName = '', birthDate, preferences }: UserDetails, phone: string) => ({
  firstName,
  lastName,
  birthDate,
  phoneNumber: getPhoneNumberFormatted(phone),
  signup: !!preferences?.marketing?.some(({ type }) => type === EPromotionsOptions.EMAIL),
});

export function useUpdateUserInfo() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const activePhone = useAppSelector(select.user.activePhone);
  const closesAfterSaving = useBrandFlag(BRAND_IDS.Nobix);
  const [updateUserInfo, call] = useUpdateUserInfoMutation({
    fixedCacheKey: EUserDataFixedCacheKey.UPDATE_USER_DEFAULT,
  });

  /** Answers whether the profile was saved. */
  async function postUserInfo(request: Parameters<typeof updateUserInfo>[0], callerName?: string) {
    const { data, error } = await updateUserInfo(request);
    if (!data) {
      showToast(mapToErrorMessage(error), EToastTypes.ERROR);
      return false;
    }
    dispatch(slices.bag.actions.updateCustomerInfo(asCheckoutInputs(data, request.payload.phone || activePhone)));

    const { updatingFlow = EUpdatingFlow.PROFILE, toastMessage } = request.meta ?? {};
    const isProfileEdit = updatingFlow === EUpdatingFlow.PROFILE && callerName !== EModalScreens.EDIT_CUSTOMER_INFO;
    // The code screen has been closed by now; its back step would close the profile as well.
    if (closesAfterSaving && isProfileEdit && navigation.isFocused()) navigation.goBack();
    if (toastMessage?.key) showToast(tUnchecked(toastMessage.key, toastMessage.options));
    return true;
  }

  return { ...call, postUserInfo };
}
