import type { ComponentType } from 'react';
import { IconsPage, PicturesPage } from './pages/ArtworkPages';
import { ButtonsPage } from './pages/ButtonsPage';
import { ElementsPage } from './pages/ElementsPage';
import { FieldsPage } from './pages/FieldsPage';
import { FormPage } from './pages/FormPage';
import { SelectionPage } from './pages/SelectionPage';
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
};
