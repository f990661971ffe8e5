import { createContext } from 'react';

/**
 * A React context. It is true after a change of the bag, until the new discount has loaded. Skeletons cover the prices
 * during that time.
 */
export const ArePricesLoading = createContext(false);
