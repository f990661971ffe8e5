import { ECheckInReqStatus } from '../domain/enums/loyalty';
import { APP_IDENTIFIER, DEVICE_TYPE } from '../rules/device';
import { derive } from './derive';
import { userCurrentGeolocation } from './geolocation';
import * as orders from './order/orders';
import { activePhone, userDetails } from './user/customer';
import { userRewards } from './user/loyalty';

/**
 * The URL parameters of the play page (the games of the rewards program). They describe the customer's last check-in,
 * but `lastCheckedIn` is the current time.
 */
export const playUrlParams = derive([userRewards], ({ checkInData }) => ({
  checkedIn: checkInData?.checkInStatus === ECheckInReqStatus.SUCCESS,
  storeId: checkInData?.storeId,
  storeState: checkInData?.storeState,
  storeZip: checkInData?.storeZip,
  lastCheckedIn: checkInData?.lastCheckInDate ? Date.now() : undefined,
}));

/**
 * The data for the cookie that tells the play page (the games of the rewards program) who the customer is. Don't change
 * the order of its fields, because their JSON is signed.
 */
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
