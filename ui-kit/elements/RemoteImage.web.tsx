// A browser has a disk cache of its own, so expo-image would only add to the script that the start waits for.
export { Image as RemoteImage } from 'react-native';
