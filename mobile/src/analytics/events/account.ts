import { createEventLogger, type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

const changeAvatar = createEventLogger(ANALYTICS_EVENTS.CHANGE_AVATAR, {
  event_category: 'Account',
  event_action: 'click',
});

export const logAvatar = (update: string) => () => changeAvatar({ avatar_update: update });
export const logAvatarUploadedFromCameraEvent = logAvatar('Take a new Photo');
export const logAvatarUploadedFromGalleryEvent = logAvatar('Upload from Photo Library');
export const logRemovedAvatarEvent = logAvatar('Remove Picture');

const notification = createEventLogger(ANALYTICS_EVENTS.NOTIFICATIONS, { notification_type: 'push' });

export const logSubscribeToPushNotifications = () => notification({ notification_action: 'subscribe' });
export const logUnsubscribeToPushNotifications = () => notification({ notification_action: 'unsubscribe' });

export const logDeleteAccountEvents = ({ event_name, payload = {} }: { event_name: string; payload?: EventParams }) =>
  logAnalyticsEvent(event_name, payload);
