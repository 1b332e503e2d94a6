/*
 * Checks which contacts each page offers and what a tap on them opens, for both kinds of build and
 * for records with gaps.
 */
import {buildSettings} from '@/settings';

import {aboutContacts, deskContacts, schoolContacts, type Contact} from './contacts';

const school = {schoolemailid: 'office@school.example', schoolwebsite: 'school.example'};
/**
 * Drops contacts without a value, as `ContactCard` does, so the tests compare what a user would
 * see.
 */
const shown = (contacts: Contact[]) =>
  contacts.filter(({value}) => value).map(({value, address}) => [value, address]);

it.each([
  [true, 'maker.example', '1.2.3 version'],
  [false, 'school.example', '1.2.3 Version'],
])("names the maker or the school, as the build's `isPoweredBy` is %s", (isOn, host, version) => {
  // The maker's settings are filled in for both rows, so the second one proves that they are
  // passed over and not just missing.
  const maker = {supportEmail: 'office@maker.example', supportWebsite: 'maker.example'};
  jest.replaceProperty(buildSettings, 'isPoweredBy', isOn);
  jest.replaceProperty(buildSettings, 'supportEmail', maker.supportEmail);
  jest.replaceProperty(buildSettings, 'supportWebsite', maker.supportWebsite);
  expect(shown(aboutContacts('1.2.3', school))).toEqual([
    [version, undefined],
    [`office@${host}`, `mailto:office@${host}`],
    [host, `https://${host}`],
  ]);
});

it('opens a website that comes with its scheme as it is written', () => {
  // Plain http shows that a scheme already there is not replaced by https.
  const schoolwebsite = 'http://school.example/erp';
  const links = schoolContacts({schoolwebsite, schoolphoneno: ''}).filter(({value}) => value);
  expect(links.map(({label, address}) => [label, address])).toEqual([
    ['Website', schoolwebsite],
    ['ERP LINK', schoolwebsite],
  ]);
});

it.each([
  [null, ['--']],
  [{}, ['+91---', '--']],
  [{phoneno: '94120', emailid: 'desk@school.example'}, ['+91-94120', 'desk@school.example']],
])('the help desk %j shows %j', (desk, values) => {
  const facts = shown(deskContacts(desk)).map(([value]) => value);
  // Only the first facts are compared, because the website from the build's settings may follow
  // them.
  expect(facts.slice(0, values.length)).toEqual(values);
});
