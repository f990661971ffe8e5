import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_CONTENTFUL_CONSTANTS } from '../../config/features/home';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { fallbackConstants } from './fallbackConstants';

type Sections = typeof fallbackConstants;

/**
 * Returns a group of texts from the content system, for example the group "Offers". Returns an empty object for brands
 * without these texts.
 */
export function useContentfulConstants<Section extends keyof Sections>(section: Section): Partial<Sections[Section]> {
  const hasConstants = useBrandFlag(BRANDS_WITH_CONTENTFUL_CONSTANTS);
  const { constantsContents } = useAppSelector(select.constants.fields);
  return hasConstants ? { ...fallbackConstants[section], ...constantsContents?.[section] } : {};
}
