// Import this file first in a test. All later imports then behave as in a Nobix build.
import { setBuild } from './setBuild';

setBuild('Nobix');
