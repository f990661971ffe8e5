// Import this file first in a test. All later imports then behave as in a ZAQ build.
import { setBuild } from './setBuild';

setBuild('ZAQ');
