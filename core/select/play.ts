import { ECheckInReqStatus } from '../domain/enums/loyalty';
import { APP_IDENTIFIER, DEVICE_TYPE } from '../rules/device';
import { derive } from './derive';
import { userCurrentGeolocation } from './geolocation';
import * as orders from './order/orders';
import { activePhone, userDetails } from './user/customer';
import { userRewards } from './user/loyalty';

/** URL parameters for the page with games. They describe the last check-in with which the customer earned points. */
export const playUrlParams = derive([userRewards], ({ checkInData }) => ({
  checkedIn: checkInData?.checkInStatus === ECheckInReqStatus.SUCCESS,
  storeId: checkInData?.storeId,
  storeState: checkInData?.storeState,
  storeZip: checkInData?.storeZip,
  // The games' page expects the present time in `lastCheckedIn`, not the time of the check-in.
  lastCheckedIn: checkInData?.lastCheckInDate ? Date.now() : undefined,
}));

/** The page with games expects the fields of this cookie in this order. */
export const cookieParams = derive(
  [userDetails, activePhone, userCurrentGeolocation, orders.list],
  (profile, phone, { latitude = '', longitude = '' }, [lastOrder]) => ({
    latitude,
    longitude,
    phoneNumber: phone.replace(/[-() ]/g, ''),
    profileId: profile?.references?.find(({ type }) => type === 'LMS')?.id ?? '',
    email: profile?.email ?? '',
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    userZipcode: profile?.preferences?.postalCode ?? '',
    eCommerceDate: lastOrder?.created ?? '',
    eCommerceStoreId: lastOrder?.fulfillment?.storeLocation?.locationId ?? '',
    appIdentifier: APP_IDENTIFIER,
    deviceType: DEVICE_TYPE,
    isIDPMobileApp: true,
  }),
);
