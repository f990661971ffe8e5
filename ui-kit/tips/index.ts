export * from './Tip';
export * from './TipCustom';
export * from './TipOption';
export * from './TipsNew';
export * from './TipsTitleSubtitle';
