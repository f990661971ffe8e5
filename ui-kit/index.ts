export {
  getMaskedLongNameForCard,
  getPhoneNumberExtracted,
  getPhoneNumberFormatted,
  roundPriceToString,
  stringRemoveWhiteSpace,
} from '@corvane/format';
export * from './accessibility';
export * from './badges';
export * from './bag';
export * from './buttons';
export * from './cards';
export * from './dates';
export * from './device';
export * from './elements';
export * from './fields';
export * from './form';
export * from './headers';
export * from './hooks';
export * from './icon';
export * from './loading';
export * from './modals';
export * from './modifiers';
export * from './nutrition';
export * from './onboarding';
export * from './payments';
export * from './prices';
export * from './products';
export * from './rewards';
export * from './richText';
export * from './search';
export * from './selection';
export * from './skeletons';
export * from './statusScreens';
export * from './stores';
export * from './styles';
export * from './tabs';
export * from './theme';
export * from './tips';
export * from './toasts';
export * from './typography';
