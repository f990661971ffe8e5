import { useMemo } from 'react';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/** `sos` means "sauce on the side". `disabled` locks `sos`, and `disableExtra` locks `extraSauce`. */
type SauceStatus = { sos?: boolean; extraSauce?: boolean; disabled?: boolean; disableExtra?: boolean };

/** Unused. */
export function useSauceStatus(statuses: Partial<Record<string, SauceStatus>>) {
  const [current, setCurrent] = useSeededState(statuses, isDeepEqual);

  // Callers can use the setters as dependencies of effects, because they stay the same.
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
