export type HomeRouteParams = {
  HOME: undefined;
};
