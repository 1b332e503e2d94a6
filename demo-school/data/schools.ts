/** One server address each; the codes and links of `lookups` lead to them. */
export type SchoolFacts = {
  /**
   * Begins with the `slugs` of one entry of `lookups`: "riverside-baner" with "riverside-". A new
   * school needs such an entry too.
   */
  slug: string;
  name: string;
  address: string;
  city: string;
  pincode: string;
  /** of its admission numbers */
  prefix: string;
  logo: string;
  website: string;
  latitude: number;
  longitude: number;
};

/**
 * The branches differ in these four values alone; they share the road, the pincode and the
 * longitude.
 */
const riverside = (slug: string, area: string, prefix: string, latitude: number): SchoolFacts => ({
  slug,
  name: `Riverside International School, ${area}`,
  address: `Mula Bank Road, ${area}, Pune 411045`,
  city: 'Pune',
  pincode: '411045',
  prefix,
  logo: 'logo-riverside.png',
  website: 'riverside.example',
  latitude,
  longitude: 73.7868,
});

/**
 * The order matters, as the place of an area goes into its sector, pincode, prefix and latitude.
 * "Gomti Nagar" at place 1 gets sector 4, 226011, "AV2" and 26.86; a name put before it would
 * shift them all.
 */
const areas = [
  'Aliganj',
  'Gomti Nagar',
  'Indira Nagar',
  'Mahanagar',
  'Alambagh',
  'Rajajipuram',
  'Vikas Nagar',
  'Jankipuram',
];

/**
 * `replace` with a text changes the first blank only. That is enough for areas of two words:
 * "Gomti Nagar" becomes "ashoka-gomti-nagar", while a third word would leave a blank in the slug.
 */
export const schoolFacts: SchoolFacts[] = [
  {
    slug: 'greenvalley',
    name: 'Green Valley Public School',
    address: '12 Rajpur Road, Dehradun 248001',
    city: 'Dehradun',
    pincode: '248001',
    prefix: 'GV',
    logo: 'logo-greenvalley.png',
    website: 'www.greenvalley.example',
    latitude: 30.3398,
    longitude: 78.0644,
  },
  riverside('riverside-baner', 'Baner', 'RB', 18.559),
  riverside('riverside-wakad', 'Wakad', 'RW', 18.5993),
  riverside('riverside-kothrud', 'Kothrud', 'RK', 18.5074),
  ...areas.map((area, index) => ({
    slug: `ashoka-${area.toLowerCase().replace(' ', '-')}`,
    name: `Ashoka Vidyapeeth, ${area}`,
    address: `Sector ${index + 3}, ${area}, Lucknow 2260${10 + index}`,
    city: 'Lucknow',
    pincode: `2260${10 + index}`,
    prefix: `AV${index + 1}`,
    logo: 'logo-ashoka.png',
    website: 'www.ashokavidyapeeth.example',
    latitude: 26.85 + index / 100,
    longitude: 80.95,
  })),
];

/** How each school is found, and the start of its servers' names. */
export const lookups = [
  {code: 'demo', link: 'www.greenvalley.example', slugs: 'greenvalley'},
  {code: 'group', link: 'riverside.example', slugs: 'riverside-'},
  {code: 'city', link: '', slugs: 'ashoka-'},
];
