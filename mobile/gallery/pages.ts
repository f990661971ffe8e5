import type { ComponentType } from 'react';
import { IconsPage, PicturesPage } from './pages/ArtworkPages';
import { ButtonsPage } from './pages/ButtonsPage';
import { ElementsPage } from './pages/ElementsPage';
import { FieldsPage } from './pages/FieldsPage';
import { FormPage } from './pages/FormPage';
import { SelectionPage } from './pages/SelectionPage';
import { OverlaysPage } from './pages/OverlaysPage';
import { ToastsPage } from './pages/ToastsPage';
import { SkeletonsPage } from './pages/SkeletonsPage';
import { StatusScreensPage } from './pages/StatusScreensPage';
import { HeadersPage } from './pages/HeadersPage';
import { ContentPage } from './pages/ContentPage';
import { ProductsPage } from './pages/ProductsPage';
import { ModifiersPage } from './pages/ModifiersPage';
import { NutritionPage } from './pages/NutritionPage';
import { CheckoutPage } from './pages/CheckoutPage';
import { PaymentsPage } from './pages/PaymentsPage';
import { StoresPage } from './pages/StoresPage';
import { RewardsPage } from './pages/RewardsPage';
import { TypographyPage } from './pages/TypographyPage';

export const pages: Record<string, ComponentType> = {
  typography: TypographyPage,
  icons: IconsPage,
  pictures: PicturesPage,
  buttons: ButtonsPage,
  elements: ElementsPage,
  selection: SelectionPage,
  fields: FieldsPage,
  form: FormPage,
  overlays: OverlaysPage,
  toasts: ToastsPage,
  skeletons: SkeletonsPage,
  statusScreens: StatusScreensPage,
  headers: HeadersPage,
  content: ContentPage,
  products: ProductsPage,
  modifiers: ModifiersPage,
  nutrition: NutritionPage,
  checkout: CheckoutPage,
  payments: PaymentsPage,
  stores: StoresPage,
  rewards: RewardsPage,
};
