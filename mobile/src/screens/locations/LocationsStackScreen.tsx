import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EModalScreens.LOCATIONS, EModalScreens.LOCATION_DETAILS];

export function LocationsStackScreen() {
  return <PlaceholderModalStack title={t('navigation.header.selectLocation')} routes={ROUTES} />;
}
