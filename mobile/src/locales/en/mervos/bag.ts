export const bagTexts = {
  bag: {
    yourBagTitle: 'Your Bag',
    emptyBagTitle: "There's no meat here",
    emptyBagSubtitle: "We know you're hungry, but you haven't added any items to your bag yet.",
    suggestedSell: 'ADD ONS FOR YOU',
  },
  bagChanges: {
    availableItemsTextMessage: 'These items in your bag are still available:',
  },
};
