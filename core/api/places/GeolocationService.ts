import { position } from '@corvane/platform';

export const geolocationConfig = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

export const getCurrentPosition = () => position.getCurrentPosition(geolocationConfig);

export const GeolocationService = { getCurrentPosition };
