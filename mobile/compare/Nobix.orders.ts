import { placeOrders } from './placeOrders';

placeOrders('Nobix');
