import { existsSync, readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

const androidFonts = require('./build/androidFonts');
const { buildKeys, chosenBrand, modelOf } = require('./build/buildKeys');
const { linkFilters } = require('./build/linkFilters');
const { privacyManifest } = require('./build/privacyManifest');

const keys: Record<string, string> = buildKeys();
const isProduction = keys.ENV === 'prod';
const brand = chosenBrand();
const { name, slug, colour, camera, savesPhotos } = { ...modelOf(brand), ...brand };
const bundleId = `${keys.APP_BUNDLE_ID}${keys.APP_BUNDLE_ID_POSTFIX}`;
const androidPackage = `${keys.APP_ANDROID_BUNDLE_ID}${keys.APP_BUNDLE_ID_POSTFIX}`;
const icon = `./public/launcher/${slug}.png`;
const mark = `./public/launcher/${slug}-mark.png`;

const neverAsked = `${name} does not ask for this.`;
const usesLocation = `${name} uses your location to find restaurants near you and to check you in.`;

/** Apple refuses an app without a text for every permission that one of its libraries could ask for. */
const permissionTexts = {
  NSCameraUsageDescription: camera ? `${name} uses the camera ${camera}.` : neverAsked,
  NSFaceIDUsageDescription: neverAsked,
  NSLocationAlwaysAndWhenInUseUsageDescription: usesLocation,
  NSLocationAlwaysUsageDescription: usesLocation,
  NSLocationWhenInUseUsageDescription: usesLocation,
  NSMicrophoneUsageDescription: neverAsked,
  NSMotionUsageDescription: neverAsked,
  NSPhotoLibraryAddUsageDescription: savesPhotos ? `${name} saves ${savesPhotos} among your photos.` : neverAsked,
  NSPhotoLibraryUsageDescription: neverAsked,
};

/** Libraries add these. The system's own picker hands over a photo without any permission. */
const UNUSED_PERMISSIONS = [
  'SYSTEM_ALERT_WINDOW',
  'RECORD_AUDIO',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_AUDIO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
];

/** The hosts whose https links open the app. Each must publish its association files for iOS and Android. */
const linkHosts = keys.LINK_HOSTS?.split(/[\s,]+/).filter(Boolean) ?? [];

const fontsIn = (folder: string) =>
  (existsSync(`${__dirname}/${folder}`) ? readdirSync(`${__dirname}/${folder}`) : [])
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => `./${folder}/${file}`);

const iconFont = fontsIn('src/assets/fonts');
const brandFonts = [...new Set([modelOf(brand).slug, slug])].flatMap((folder) => fontsIn(`src/assets/fonts/${folder}`));

const config: ExpoConfig = {
  name,
  slug,
  version: keys.APP_VERSION,
  scheme: slug,
  orientation: 'portrait',
  // The brands have no dark colours. On Android this takes expo-system-ui.
  userInterfaceStyle: 'light',
  // Behind the screens that stand outside navigation.
  backgroundColor: '#ffffff',
  icon,
  ios: {
    // Expo makes it a scheme, too.
    bundleIdentifier: bundleId,
    buildNumber: keys.BUILD_NUMBER,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    // The system encrypts everything but a name that is sent to be checked. That takes AES, a published standard, for
    // which Apple wants documents only from apps that are offered in France.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      LSApplicationQueriesSchemes: ['maps', 'comgooglemaps', 'waze'],
      // Only a development build finds its bundler and the sandbox by plain http in the local network.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: !isProduction },
      ...permissionTexts,
    },
    privacyManifests: privacyManifest,
  },
  android: {
    package: androidPackage,
    // The sign-in and shared dishes come back by it.
    scheme: androidPackage,
    versionCode: Number(keys.BUILD_NUMBER),
    // The customer's name, number and orders stay on the phone.
    allowBackup: false,
    intentFilters: linkFilters(keys),
    blockedPermissions: [...UNUSED_PERMISSIONS, ...(camera ? [] : ['CAMERA'])].map(
      (permission) => `android.permission.${permission}`,
    ),
    adaptiveIcon: { foregroundImage: mark, backgroundColor: colour },
    config: { googleMaps: { apiKey: keys.ANDROID_MAPS_API_KEY } },
  },
  web: { bundler: 'metro', output: 'single', favicon: icon, themeColor: colour },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-splash-screen', { image: mark, imageWidth: 240, backgroundColor: colour }],
    ['expo-font', { fonts: iconFont, ios: { fonts: brandFonts }, android: { fonts: androidFonts(brandFonts) } }],
    'expo-location',
    'expo-camera',
    'expo-image-picker',
    'expo-localization',
    'expo-notifications',
    'expo-secure-store',
    'expo-system-ui',
    './build/withBuildChoices',
    './build/withPresentLink',
    ['./build/withLinkQueries', ['http', 'tel', 'mailto', 'geo', 'waze']],
    'expo-web-browser',
  ],
};

export default config;
