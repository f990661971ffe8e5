/*
 * Gives the play screen a navigation stack of its own.
 */
import { EPlayTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlayScreen } from './play/PlayScreen';

/**
 * Created once, outside the component: a new stack on each render would remount the screen and
 * lose its state.
 */
const Stack = createStack();

/** No brand has this tab at present. */
export function PlayStack() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EPlayTabScreens.PLAY_DASHBOARD} component={PlayScreen} />
    </Stack.Navigator>
  );
}
