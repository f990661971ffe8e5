import { useMemo } from 'react';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/**
 * The switches for one group of sauces. `sos` means "sauce on the side". `disabled` is meant to lock `sos`, and
 * `disableExtra` to lock `extraSauce`, but this hook doesn't check them.
 */
type SauceStatus = { sos?: boolean; extraSauce?: boolean; disabled?: boolean; disableExtra?: boolean };

/**
 * Keeps the state of the sauce switches on a product page. The keys of `statuses` are the ids of sauce groups. The
 * setters ignore other ids. At present, the app itself doesn't use this hook.
 */
export function useSauceStatus(statuses: Partial<Record<string, SauceStatus>>) {
  const [current, setCurrent] = useSeededState(statuses, isDeepEqual);

  // Memoize the setters by hand, so that callers can use them as dependencies of effects.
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
