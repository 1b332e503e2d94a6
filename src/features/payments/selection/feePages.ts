/** What differs between the two pages on which one chooses what to pay. */
export type FeePage = {
  /** goes out with the request for the record; the server's amounts depend on it */
  asks: {is_mobile_app?: 1};
  /** the payer picks one of the gateways that the school offers */
  offersGateways: boolean;
  /** An instalment costs the sum of its ticked components, not its own amount less the unticked ones. */
  sumsComponents: boolean;
  /** miscellaneous fee and advance are part of the total */
  countsAdvance: boolean;
  /** a school's only template is laid out like plain instalments */
  skipsOnlyTemplate: boolean;
  /** where the first fine is waived, none is listed */
  listsFinesByFirst: boolean;
  /** a notice over the page tells of dues of earlier years as soon as they are known */
  announcesOldDues: boolean;
};

/** The way from the fee summary. */
export const onlineFee: FeePage = {
  asks: {is_mobile_app: 1},
  offersGateways: true,
  sumsComponents: false,
  countsAdvance: true,
  skipsOnlyTemplate: true,
  listsFinesByFirst: true,
  announcesOldDues: false,
};

/** Where a failed payment leads back to. */
export const componentWiseFee: FeePage = {
  asks: {},
  offersGateways: false,
  sumsComponents: true,
  countsAdvance: false,
  skipsOnlyTemplate: false,
  listsFinesByFirst: false,
  announcesOldDues: true,
};
