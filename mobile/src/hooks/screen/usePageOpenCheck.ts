import { useNavigation, useRoute } from '@react-navigation/native';

/** Returns a function that checks whether this page is still open, even if another page covers it. */
export function usePageOpenCheck() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => !!navigation.getState()?.routes.some((route) => route.key === key);
}
