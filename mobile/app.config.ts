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

/** The texts by which iOS asks for permissions. Apple requires one for each permission that a library could ask for. */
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

/** Permissions that libraries add on Android without need. The system's photo picker works without a permission. */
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
  // The brands have no dark mode. On Android, this setting needs expo-system-ui.
  userInterfaceStyle: 'light',
  // The background of pages that set none, such as the request to update the app.
  backgroundColor: '#ffffff',
  icon,
  ios: {
    // Expo also registers this id as a URL scheme. The sign-in page and links to shared dishes use this scheme to open
    // the app.
    bundleIdentifier: bundleId,
    buildNumber: keys.BUILD_NUMBER,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    // Apple needs no documents about the app's encryption. The system encrypts the connections. The app itself uses
    // only AES, a published standard, for which Apple needs documents only if the app is offered in France.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      LSApplicationQueriesSchemes: ['maps', 'comgooglemaps', 'waze'],
      // Except in production, allow http in the local network: the bundler and the sandbox use it.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: !isProduction },
      ...permissionTexts,
    },
    privacyManifests: privacyManifest,
  },
  android: {
    package: androidPackage,
    // The sign-in page and links to shared dishes open the app by this URL scheme.
    scheme: androidPackage,
    versionCode: Number(keys.BUILD_NUMBER),
    // No backups, because the app's data include the customer's name, phone number and orders.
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
