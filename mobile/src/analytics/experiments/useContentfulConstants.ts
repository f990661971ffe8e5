/*
 * Gives a component one section of texts, with fetched texts laid over the bundled fallbacks.
 */
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_CONTENTFUL_CONSTANTS } from '../../config/features/home';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { fallbackConstants } from './fallbackConstants';

type Sections = typeof fallbackConstants;

/** Empty for brands without these texts. */
export function useContentfulConstants<Section extends keyof Sections>(section: Section): Partial<Sections[Section]> {
  const hasConstants = useBrandFlag(BRANDS_WITH_CONTENTFUL_CONSTANTS);
  const { constantsContents } = useAppSelector(select.constants.fields);
  // The later spread wins, so a fetched text replaces the fallback of the same name. If nothing is
  // fetched yet, spreading `undefined` adds nothing and the fallbacks remain.
  return hasConstants ? { ...fallbackConstants[section], ...constantsContents?.[section] } : {};
}
