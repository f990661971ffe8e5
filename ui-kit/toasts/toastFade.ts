export const TOAST_FADE_MS = 200;
