// As the first import of a test file, makes all of it a build of this brand.
import { setBuild } from './setBuild';

setBuild('Nobix');
