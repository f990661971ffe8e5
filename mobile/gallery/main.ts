import { splash } from '@corvane/platform';
import { registerRootComponent } from 'expo';
import { Gallery } from './Gallery';

splash.hide({ fade: false });
registerRootComponent(Gallery);
