export type LocationsRouteParams = {
  LOCATIONS: object | undefined;
};
