import { createContext } from 'react';

/** True while skeletons cover the bag's prices, because a new discount is loading. */
export const ArePricesLoading = createContext(false);
