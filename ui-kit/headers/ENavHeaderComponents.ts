/** The components' keys in the theme. */
export enum ENavHeaderComponents {
  HeaderButton = 'HeaderButton',
  HeaderButtonLeft = 'HeaderButtonLeft',
  HeaderStyledTitle = 'HeaderStyledTitle',
  HeaderTitle = 'HeaderTitle',
}
