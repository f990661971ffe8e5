/*
 * Shows a single button on a placeholder sheet, which leads into the account stack.
 */
import { PrimaryButton } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderSheet } from '../placeholder/PlaceholderScreen';

/** So far it only leads to the account. */
export function AppMenuScreen() {
  const navigation = useNavigation();
  // Naming the nested `screen` makes the navigator open the account page inside that stack instead
  // of leaving the choice to the stack.
  const openAccount = () => navigation.navigate(EAppRoutes.ACCOUNT_STACK, { screen: EModalScreens.ACCOUNT });

  return (
    <PlaceholderSheet>
      <PrimaryButton text={t('account.myAccount')} onPress={openAccount} />
    </PlaceholderSheet>
  );
}
