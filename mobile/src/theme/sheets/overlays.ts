import { StyleSheet } from 'react-native';

export const overlays = StyleSheet.create({
  basic: { position: 'absolute', zIndex: 1, height: '100%', width: '100%' },
});
