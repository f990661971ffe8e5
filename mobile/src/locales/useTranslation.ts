import { t } from './t';

const translation = { t };

/** The lookup for components. The language never changes while the app runs, so there is nothing to subscribe to. */
export const useTranslation = () => translation;
