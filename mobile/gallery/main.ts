import { splash } from '@corvane/platform';
import { registerRootComponent } from 'expo';
import { setUpFonts } from '../src/theme/fonts/setUpFonts';
import { Gallery } from './Gallery';

setUpFonts();
splash.hide({ fade: false });
registerRootComponent(Gallery);
