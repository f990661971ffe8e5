import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EModalScreens.LEGAL_INFO];

export function LegalInfoStackScreen() {
  return <PlaceholderModalStack title={t('legalInfo.title')} routes={ROUTES} />;
}
