// For the app, `mobile/metro.config.js` replaces this file with the actual values. Tests set the environment variable
// `BUILD_VALUES` instead.

/** The values that are fixed when the app is built, such as the brand, URLs and keys. */
export const buildValues: Readonly<Record<string, string | undefined>> = JSON.parse(process.env.BUILD_VALUES ?? '{}');
