import { placeOrders } from './placeOrders';

placeOrders('ZAQ');
