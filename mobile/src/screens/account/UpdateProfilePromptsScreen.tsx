/*
 * Opens a modal stack of placeholders with a route for each value of
 * `EUpdateProfilePromptsScreens`.
 */
import { EUpdateProfilePromptsScreens } from '../../config/navigation/routes';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = Object.values(EUpdateProfilePromptsScreens);

export function UpdateProfilePromptsScreen() {
  return <PlaceholderModalStack routes={ROUTES} />;
}
