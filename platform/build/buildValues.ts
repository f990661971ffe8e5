// For the app, `mobile/metro.config.js` replaces this file with the actual values. Only tests use the environment
// variable `BUILD_VALUES`.

/** The values that are fixed when the app is built, such as the brand, URLs and keys. */
export const buildValues: Readonly<Record<string, string | undefined>> = JSON.parse(process.env.BUILD_VALUES ?? '{}');
