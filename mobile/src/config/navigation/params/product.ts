type ProductDetailsParams = {
  id: string;
  categoryValidity?: never[];
  from?: boolean;
  favHashCode?: string;
  index?: number;
};

export type ProductRouteParams = {
  SINGLE_PRODUCT_DETAILS: ProductDetailsParams;
  COMBO_PRODUCT_DETAILS: ProductDetailsParams;
};
