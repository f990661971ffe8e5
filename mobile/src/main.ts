import { deviceInfo, replaceFetch, splash } from '@corvane/platform';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { initMonitoringService } from './analytics/monitoring';
import { setUpFonts } from './theme/fonts/setUpFonts';

if (__DEV__) require('./app/prepareDevelopment');

splash.hold().catch(() => undefined);
replaceFetch();
setUpFonts();

// An import would load the app's modules before the calls above.
const { AppWrapper }: typeof import('./app/AppWrapper') = require('./app/AppWrapper');

initMonitoringService(deviceInfo.version());

AppRegistry.registerComponent('CorvaneBrandsApp', () => AppWrapper);
// Browsers and Expo's native projects start the app by the name "main", which this call registers.
registerRootComponent(AppWrapper);
