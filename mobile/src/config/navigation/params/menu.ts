export type MenuRouteParams = {
  MENU: { productNavObj?: { categoryId?: string } } | undefined;
};
