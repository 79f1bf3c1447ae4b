export interface EnergyEfficiency {
  efficiencyClass: string;
  /** The colour of the class. */
  hex: string;
  rangeFrom: string;
  rangeTo: string;
  infoChartDocumentUrl?: string;
  dataSheetTitle?: string;
  dataSheetDocumentUrl?: string;
}
