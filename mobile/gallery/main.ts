import { splash } from '@corvane/platform';
import { registerRootComponent } from 'expo';
import { setUpFonts } from '../src/theme/fonts/setUpFonts';
import { Gallery } from './Gallery';

setUpFonts();
void splash.hide({ fade: false });
registerRootComponent(Gallery);
