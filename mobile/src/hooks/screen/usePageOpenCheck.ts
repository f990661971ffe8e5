import { useNavigation, useRoute } from '@react-navigation/native';

/** The returned function returns true even if another page covers this page. */
export function usePageOpenCheck() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => !!navigation.getState()?.routes.some((route) => route.key === key);
}
