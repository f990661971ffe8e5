import { useMemo } from 'react';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/**
 * The switches of one sauce group. `sos` means "sauce on the side". `disabled` tells the page to lock `sos`, and
 * `disableExtra` to lock `extraSauce`.
 */
type SauceStatus = { sos?: boolean; extraSauce?: boolean; disabled?: boolean; disableExtra?: boolean };

/** Keeps the state of the sauce switches on a product page. Not used at present. */
export function useSauceStatus(statuses: Partial<Record<string, SauceStatus>>) {
  const [current, setCurrent] = useSeededState(statuses, isDeepEqual);

  // Keep the same setters in every render, so that callers can use them as dependencies of effects.
  const setters = useMemo(() => {
    const setterOf = (field: keyof SauceStatus) => (groupId: string, value: boolean) =>
      setCurrent((all) => (all[groupId] ? { ...all, [groupId]: { ...all[groupId], [field]: value } } : all));
    return {
      setGroupSoSStatus: setterOf('sos'),
      setGroupSoSDisabledStatus: setterOf('disabled'),
      setGroupExtraStatus: setterOf('extraSauce'),
      setGroupExtraDisabledStatus: setterOf('disableExtra'),
    };
  }, [setCurrent]);

  return {
    ...setters,
    getGroupSoSStatus: (groupId: string) => current[groupId]?.sos,
    getGroupSoSDisabledStatus: (groupId: string) => current[groupId]?.disabled,
    getGroupExtraStatus: (groupId: string) => current[groupId]?.extraSauce,
    getGroupExtraDisabledStatus: (groupId: string) => current[groupId]?.disableExtra,
  };
}
