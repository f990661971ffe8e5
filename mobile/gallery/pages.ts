import type { ComponentType } from 'react';
import { ButtonsPage } from './pages/ButtonsPage';
import { ElementsPage } from './pages/ElementsPage';
import { FieldsPage } from './pages/FieldsPage';
import { FormPage } from './pages/FormPage';
import { SelectionPage } from './pages/SelectionPage';
import { TypographyPage } from './pages/TypographyPage';

export const pages: Record<string, ComponentType> = {
  typography: TypographyPage,
  buttons: ButtonsPage,
  elements: ElementsPage,
  selection: SelectionPage,
  fields: FieldsPage,
  form: FormPage,
};
