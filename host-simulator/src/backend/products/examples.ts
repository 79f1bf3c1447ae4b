/** What is rare in the shop, by article number: try a tile or the detail page with these. */
export const examples = {
  reduced: [649007, 545002, 1311682, 479787, 1322022],
  withDeposit: [615624],
  inSeveralColors: [1443425, 1611577, 1661010],
  inSeveralSizes: [249737, 1102320, 969327, 886272],
  withThreePictures: [1545732, 839357, 1218164, 544481, 1322022],
  withVideo: [1218164, 544481],
  withEnergyLabel: [1545732],
  withHazards: [245616, 328066],
  withSeals: [285641, 725616, 989619, 454268],
  new: [284938, 1175619],
  withOneRating: [284938],
  withoutRatings: [1175619],
  /** Their record lacks the price that is shown. */
  withoutPrice: [926260],
  /** The shop has no more of them than the title. */
  partial: {
    1000000: {
      preheadline: 'lindhag',
      tileHeadline: 'Badeöl Hafermilch, 200\u00a0ml',
      subheadline: 'Nicht mehr im Sortiment',
    },
  },
};

export const isExample = (kind: Exclude<keyof typeof examples, 'partial'>, wob: number) => examples[kind].includes(wob);

/** Barcodes that lead to no product page. */
export const fruitlessCodes = [
  { name: 'Ein Code, den niemand kennt', code: '12345', status: 400 },
  { name: 'Ein Produkt, das qv nicht führt', code: '2099999999998', status: 404 },
  { name: 'Ein Produkt, das es nur im Markt gibt', code: '2099999999981', status: 482 },
];
