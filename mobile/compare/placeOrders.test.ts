import { BRANDS } from '../../testing/setBuild';
import { placeOrders } from './placeOrders';

// One visit to each brand, so that a change that breaks `npm run compare` is noticed.
BRANDS.forEach(placeOrders);
