import { createContext } from 'react';

/** True after a change of the bag, until its new discount has loaded. Skeletons cover the prices then. */
export const ArePricesLoading = createContext(false);
