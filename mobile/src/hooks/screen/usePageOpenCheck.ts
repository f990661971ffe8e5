import { useNavigation, useRoute } from '@react-navigation/native';

/** Gives the function that tells whether this page is still open, be it in front or covered. */
export function usePageOpenCheck() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => !!navigation.getState()?.routes.some((route) => route.key === key);
}
