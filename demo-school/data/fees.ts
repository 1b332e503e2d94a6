/** The fee heads of a school and what they cost for three months, in paise. */
export const heads = {
  tuition: ['Tuition Fee', 1245050],
  transport: ['Transport Fee', 360025],
  activity: ['Activity Fee', 93015],
  computer: ['Computer Fee', 75000],
  bus: ['Bus Fee', 540000],
  hostel: ['Hostel Fee', 1800000],
  mess: ['Mess Fee', 960075],
  club: ['Club Fee', 150050],
} as const satisfies Record<string, readonly [name: string, paise: number]>;

export type Head = keyof typeof heads;

/** How a school lets a student's family pay, for one school year. Sums are in paise. */
export type FeePlan = {
  /** 0, 1 and 4 by instalment (4 with fixed components), 2 by template, 3 any amount */
  mode: 0 | 1 | 2 | 3 | 4;
  /** the fee templates and their heads; most schools have one */
  templates: Record<string, readonly Head[]>;
  /** how many of the four quarters are paid */
  paid: number;
  /** amounts travel as texts */
  asText?: boolean;
  freeOrder?: boolean;
  tickComponents?: boolean;
  hidesDetails?: boolean;
  fines?: readonly (readonly [name: string, days: number, paise: number])[];
  lateFee?: number;
  wallet?: number;
  other?: readonly [name: string, paise: number];
  advance?: number;
  minimum?: number;
  choosesGateway?: boolean;
  /** dues of earlier years do not hold a payment back */
  ignoresOldDues?: boolean;
  /** the year has no record, only this message */
  refusal?: string;
};

const day: FeePlan['templates'] = {'Day School': ['tuition', 'transport', 'activity']};
const settled: FeePlan = {mode: 0, templates: day, paid: 4};

/** A pupil's last three school years, the current one first; what is missing was paid. */
type Years = readonly [FeePlan, FeePlan?, FeePlan?];

/** By the place of a pupil among a school's: the student, the parent's three, the family's six, a single child. */
const plans: readonly Years[] = [
  [
    {
      mode: 0,
      templates: day,
      paid: 1,
      tickComponents: true,
      choosesGateway: true,
      fines: [
        ['Late payment', 34, 15050],
        ['Library "Panchatantra"', 12, 4500],
      ],
      wallet: 50025,
      other: ['Annual day costume', 65010],
      advance: 120040,
    },
    {mode: 3, templates: {'Day School': ['tuition', 'computer']}, paid: 4, minimum: 50000},
    {
      mode: 0,
      templates: day,
      paid: 0,
      refusal: 'Fees of this session are paid at the school office.',
    },
  ],
  [
    {
      mode: 1,
      templates: {'Day School': ['tuition', 'bus']},
      paid: 1,
      freeOrder: true,
      asText: true,
    },
    {mode: 2, templates: {'Day School': ['tuition'], 'Bus Route 7': ['bus']}, paid: 4},
  ],
  [
    {
      mode: 2,
      templates: {
        'Day School': ['tuition', 'activity'],
        'Bus Route 4': ['bus'],
        'Chess Club': ['club'],
      },
      paid: 1,
      tickComponents: true,
      lateFee: 5000,
    },
  ],
  [
    {mode: 4, templates: {'Day School': ['tuition', 'computer']}, paid: 2},
    {mode: 4, templates: {'Day School': ['tuition', 'computer']}, paid: 3},
  ],
  [
    {
      mode: 3,
      templates: {Hostel: ['tuition', 'hostel', 'mess']},
      paid: 1,
      asText: true,
      minimum: 100000,
      fines: [['Late payment', 20, 25000]],
      advance: 50000,
    },
  ],
  [
    {mode: 2, templates: {'Day School': ['tuition', 'transport']}, paid: 2, tickComponents: true},
    {mode: 2, templates: {'Day School': ['tuition', 'transport']}, paid: 3},
  ],
  [
    {mode: 0, templates: {'Day School': ['tuition', 'computer']}, paid: 2, ignoresOldDues: true},
    {mode: 0, templates: {'Day School': ['tuition', 'computer']}, paid: 3},
  ],
  [
    {mode: 3, templates: {'Day School': ['tuition']}, paid: 2},
    {mode: 3, templates: {'Day School': ['tuition']}, paid: 3, minimum: 20000},
  ],
  [{mode: 4, templates: {'Day School': ['tuition', 'activity']}, paid: 2, hidesDetails: true}],
  [{mode: 0, templates: {'Day School': ['tuition']}, paid: 2, advance: 10000000}],
  [settled],
];

export const planOf = (pupil: number, yearsAgo: number): FeePlan =>
  plans[pupil % plans.length]?.[yearsAgo] ?? settled;

export const terms = `<h3>Payment of school fees</h3>
<ol>
<li>Fees once paid are adjusted or refunded only through the school office.</li>
<li>A payment counts when the <b>school's receipt</b> is there; this may take one working day.</li>
<li>Charges of the bank or the card are the payer's.</li>
</ol>
<p>Questions: <a href="mailto:accounts@greenvalley.example">accounts@greenvalley.example</a></p>`;

/** Days ago, days until due, title; every second one is stored as a picture. */
export const challans: readonly (readonly [issued: number | null, due: number | null, string])[] = [
  [6, 9, 'Fee bill, third quarter'],
  [38, -24, 'Excursion to the science centre'],
  [97, -82, 'Fee bill, second quarter'],
  [null, null, 'Provisional fee structure'],
  [188, -173, 'Fee bill, first quarter'],
];

/** Days ago, paise, what for; a minus is money spent. */
export const walletEntries: readonly (readonly [days: number, paise: number, text: string])[] = [
  [2, -4500, 'Canteen: paratha and lassi'],
  [5, -12000, 'Stationery: geometry box'],
  [9, 100000, 'Paid in by parent'],
  [16, -6050, 'Canteen: idli and juice'],
  [23, -2500, ''],
  [31, -35000, 'Excursion: entrance and lunch'],
  [44, 50025, 'Paid in at the office'],
  [52, -8000, 'Photocopies for the exhibition'],
  [70, 75000, 'Paid in by parent'],
];

/** Days ago, pieces, paise for one, what. */
export const sales: readonly (readonly [days: number, pieces: number, paise: number, string])[] = [
  [3, 2, 14975, 'House T-shirt'],
  [18, 1, 129900, 'Winter blazer'],
  [18, 2, 24950, 'School tie'],
  [47, 6, 4500, 'Notebook, 200 pages'],
  [95, 1, 89900, 'Sports shoes'],
  [96, 1, 39900, 'School bag cover'],
  [250, 3, 54900, 'Summer uniform'],
];
