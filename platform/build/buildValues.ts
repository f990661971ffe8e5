/**
 * What the build fixed: brand, environment, addresses, keys (composed in mobile/build/buildKeys.js).
 * Tests hand them over in the environment; Metro swaps this file for one that holds the build's values.
 */
export const buildValues: Readonly<Record<string, string | undefined>> = JSON.parse(process.env.BUILD_VALUES ?? '{}');
