export const menuTexts = {
  menu: {
    productDetails: {
      extrasSectionName: 'EXTRAS',
      delete: 'Delete',
      viewAllMods: 'View All {{groupName}}',
      onSide: 'Sauce on the side',
      extraSauce: 'Extra Sauce',
      customizeWings: 'CUSTOMIZE YOUR WINGS',
      extra: 'Extra',
      extraCrispy: 'Extra Crispy',
      regularCrispy: 'Reg Crispy',
      modifierSelection: {
        addModifier: 'Add {{displayName}}',
        modifyModifier: 'Modify {{displayName}}',
        selectModifier: 'Select {{displayName}}',
        selectModifier_other: 'Select {{displayName}}s',
        replaceModifier: 'Replace {{displayName}}',
        replaceModifier_other: 'Replace {{displayName}}s',
      },
      groupSelectors: {
        size: 'size',
        options: 'option',
        wingSelector: 'Wing Type',
        crispy: 'Crispiness',
        sizeSubtitle: '(Select One)',
        multipleOptions: 'options',
      },
      modifiers: {
        viewAllWithCount: 'View All ({{modifiersCount}})',
        upTo: '(Up to {{maxQuantity}})',
      },
      bogoLabels: {
        bogo: 'BOGO',
        bogo50Off: 'BOGO 50% OFF',
        bog6: 'BOGO 6 FREE',
        bogoLabel: '+{{quantity }} free',
        bogo50Label: '+{{quantity }}{{lineBreak}} @50% off',
        bogoTotal: '({{quantity}} Total)',
      },
    },
  },
  favorite: {
    addToFavoriteDisclaimer:
      "Sign in to your Torchin' Rewards account to save favorite items for faster and easier ordering (plus access other fun perks like rewards and order history).",
  },
};
