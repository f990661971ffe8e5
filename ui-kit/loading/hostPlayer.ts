// Phones have the animation player built in; see the browser's file.
export {};
