import { placeOrders } from './placeOrders';

placeOrders('Mervos');
