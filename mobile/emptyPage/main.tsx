// The start-up benchmark compares our app with this one, which has the same framework and navigation.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

/**
 * The reducer returns null for every action, so the store satisfies `Provider` without ever
 * holding data.
 */
const store = configureStore({ reducer: () => null });
const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

const Page = () => <Text>Empty</Text>;

const TabBar = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Page" component={Page} />
  </Tabs.Navigator>
);

// A native app has no `document`, so the optional chaining skips this line there.
globalThis.document?.getElementById('splash')?.remove();

// The tabs sit inside a stack screen, so both navigators mount before the text shows.
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={TabBar} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
