import { deviceInfo, replaceFetch, splash } from '@corvane/platform';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { initMonitoringService } from './analytics/monitoring';
import { setUpFonts } from './theme/fonts/setUpFonts';

if (__DEV__) require('./app/prepareDevelopment');

splash.hold().catch(() => undefined);
replaceFetch();
setUpFonts();

// Style sheets and tab maps take their fonts while they load, and an import would run before the line above.
const { AppWrapper }: typeof import('./app/AppWrapper') = require('./app/AppWrapper');

initMonitoringService(deviceInfo.version());

AppRegistry.registerComponent('CorvaneBrandsApp', () => AppWrapper);
// The name that Expo's generated native projects and the browser start.
registerRootComponent(AppWrapper);
