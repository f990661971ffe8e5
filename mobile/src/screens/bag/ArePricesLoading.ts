import { createContext } from 'react';

/** A React context. It is true while skeletons cover the bag's prices, because a new discount is loading. */
export const ArePricesLoading = createContext(false);
