export enum ENavHeaderComponents {
  HeaderButton = 'HeaderButton',
  HeaderButtonLeft = 'HeaderButtonLeft',
  HeaderStyledTitle = 'HeaderStyledTitle',
  HeaderTitle = 'HeaderTitle',
}
