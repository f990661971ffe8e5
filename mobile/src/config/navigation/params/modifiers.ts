export type ModifiersRouteParams = {
  ADD_CONDIMENTS: undefined;
};
