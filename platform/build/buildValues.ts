/**
 * The values that are fixed when the app is built, such as brand, URLs and keys. See mobile/build/buildKeys.js. Metro
 * replaces this file by one that contains the values. Tests pass them in the environment variable BUILD_VALUES.
 */
export const buildValues: Readonly<Record<string, string | undefined>> = JSON.parse(process.env.BUILD_VALUES ?? '{}');
