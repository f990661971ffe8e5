import type { ComponentType } from 'react';
import { AppComponentsPage } from './pages/AppComponentsPage';
import { IconsPage, PicturesPage } from './pages/ArtworkPages';
import { BuildingBlocksPage } from './pages/BuildingBlocksPage';
import { ButtonsPage } from './pages/ButtonsPage';
import { CheckoutPage } from './pages/CheckoutPage';
import { ContentPage } from './pages/ContentPage';
import { ElementsPage } from './pages/ElementsPage';
import { FieldsPage } from './pages/FieldsPage';
import { FormPage } from './pages/FormPage';
import { HeadersPage } from './pages/HeadersPage';
import { MapAndWebPage } from './pages/MapAndWebPage';
import { MarketingPage } from './pages/MarketingPage';
import { ModifiersPage } from './pages/ModifiersPage';
import { NutritionPage } from './pages/NutritionPage';
import { OrderingPiecesPage } from './pages/OrderingPiecesPage';
import { OverlaysPage } from './pages/OverlaysPage';
import { PaymentsPage } from './pages/PaymentsPage';
import { PickupTimePage } from './pages/PickupTimePage';
import { ProductsPage } from './pages/ProductsPage';
import { RewardsPage } from './pages/RewardsPage';
import { SelectionPage } from './pages/SelectionPage';
import { SkeletonsPage } from './pages/SkeletonsPage';
import { StatusScreensPage } from './pages/StatusScreensPage';
import { StoresPage } from './pages/StoresPage';
import { ToastsPage } from './pages/ToastsPage';
import { TypographyPage } from './pages/TypographyPage';
import { WalletPage } from './pages/WalletPage';

export const pages: Record<string, ComponentType> = {
  typography: TypographyPage,
  icons: IconsPage,
  pictures: PicturesPage,
  buttons: ButtonsPage,
  elements: ElementsPage,
  buildingBlocks: BuildingBlocksPage,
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
  wallet: WalletPage,
  stores: StoresPage,
  rewards: RewardsPage,
  appComponents: AppComponentsPage,
  pickupTime: PickupTimePage,
  orderingPieces: OrderingPiecesPage,
  marketing: MarketingPage,
  mapAndWeb: MapAndWebPage,
};
