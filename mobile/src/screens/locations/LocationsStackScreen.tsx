/*
 * Puts the list of restaurants and the details of one restaurant into a stack of their own, under
 * a shared header. The header's left button calls the same `goBack` on both screens, and only its
 * look and its label differ.
 */
import { HeaderButtonLeft } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { goBack } from '../../config/navigation/navigationRef';
import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { AccessibleHeaderTitle } from '../../navigation/headers/AccessibleHeaderTitle';
import { useCorvaneModalHeader } from '../../navigation/headers/useCorvaneModalHeader';
import { LocationDetailsScreen } from './details/LocationDetailsScreen';
import { LocationsScreen } from './LocationsScreen';

const Stack = createStack();

/**
 * Takes the look first and returns the renderer that the navigator calls with its tint. The list
 * passes true unless it was opened with `viewDeals` or `viewFromOrderDetails`, so missing
 * parameters give a close button and `{ viewDeals: true }` gives a back button.
 */
const leftButton =
  (closeButton: boolean): StackNavigationOptions['headerLeft'] =>
  ({ tintColor }) => (
    <HeaderButtonLeft
      closeButton={closeButton}
      iconColor={tintColor}
      accessibilityLabel={t(closeButton ? 'common.close' : 'common.back')}
      testID="locationCloseButton"
      onPress={goBack}
    />
  );

/**
 * The test ID comes after the spread, so nothing in the navigator's title props can replace it.
 */
const headerTitle: StackNavigationOptions['headerTitle'] = (title) => (
  <AccessibleHeaderTitle {...title} testID="selectLocation" />
);

export function LocationsStackScreen() {
  // Spread before `headerMode` below, so `float` wins over a mode that the shared header might
  // set.
  const header = useCorvaneModalHeader();

  return (
    <Stack.Navigator screenOptions={{ ...header, headerMode: 'float' }}>
      <Stack.Screen
        name="LOCATIONS"
        component={LocationsScreen}
        options={({ route: { params } }) => ({
          title: t('navigation.header.selectLocation'),
          headerTitle,
          headerLeft: leftButton(!params?.viewDeals && !params?.viewFromOrderDetails),
        })}
      />
      <Stack.Screen
        name="LOCATION_DETAILS"
        getComponent={() => LocationDetailsScreen}
        options={{ title: t('navigation.header.locationDetails'), headerLeft: leftButton(false) }}
      />
    </Stack.Navigator>
  );
}
