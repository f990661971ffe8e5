/** The keys under which the theme configures header buttons and titles, for example their default props. */
export enum ENavHeaderComponents {
  HeaderButton = 'HeaderButton',
  HeaderButtonLeft = 'HeaderButtonLeft',
  HeaderStyledTitle = 'HeaderStyledTitle',
  HeaderTitle = 'HeaderTitle',
}
