// For the app, `mobile/metro.config.js` replaces this file. Tests set the environment variable `BUILD_VALUES`.

export const buildValues: Readonly<Record<string, string | undefined>> = JSON.parse(process.env.BUILD_VALUES ?? '{}');
