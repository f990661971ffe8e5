// Import this file first in a test. All modules that the test imports after it then behave as in a ZAQ build.
import { setBuild } from './setBuild';

setBuild('ZAQ');
