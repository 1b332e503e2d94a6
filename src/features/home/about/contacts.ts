/*
 * Turns the records of the school and the help desk, and the build's settings, into the lists that
 * `ContactCard` draws. A missing value is left in its contact, since the card drops such rows.
 * Email and website addresses are derived from the value, so these rows become links by
 * themselves.
 */
import type {ImageSourcePropType} from 'react-native';

import callIcon from '@/Assets/Images/bluecall.png';
import globeIcon from '@/Assets/Images/globe.png';
import houseIcon from '@/Assets/Images/houseIcon.png';
import mailIcon from '@/Assets/Images/mail.png';
import placeIcon from '@/Assets/Images/places.png';
import phoneIcon from '@/Assets/Images/smartphone.png';
import type {ParentDeskRecord, SocialConnectRecord} from '@/contract/home';
import {wholeAddress} from '@/lib/wholeAddress';
import {buildSettings} from '@/settings';

/** One fact of a contact page; it is left out while its value is missing. */
export type Contact = {
  icon: ImageSourcePropType;
  label: string;
  value?: string;
  /** what a tap on the value opens */
  address?: string;
};

/**
 * Without a value there is no address either; `deskContacts` builds on that for its placeholder.
 */
const email = (value?: string): Contact => ({
  icon: mailIcon,
  label: 'Email Address:',
  value,
  address: value && `mailto:${value}`,
});

/**
 * A bare `school.example` gets https in front, while an address with its own scheme stays as it
 * is.
 */
const website = (value?: string, label = 'Website'): Contact => ({
  icon: globeIcon,
  label,
  value,
  address: wholeAddress(value),
});

/** The maker's contacts, or the school's own in builds without the maker's name. */
export const aboutContacts = (version: string, school: SocialConnectRecord | null): Contact[] => {
  // Read on each call and not on import, which lets the tests switch the build.
  const {isPoweredBy, supportEmail, supportWebsite} = buildSettings;
  return isPoweredBy
    ? [
        {icon: phoneIcon, label: 'Application Version', value: `${version} version`},
        email(supportEmail),
        website(supportWebsite),
      ]
    : [
        {icon: phoneIcon, label: 'Application version', value: `${version} Version`},
        email(school?.schoolemailid),
        website(school?.schoolwebsite),
      ];
};

/**
 * The website stands here twice with one address; the second label also keeps the row keys apart.
 */
export const schoolContacts = (school: SocialConnectRecord): Contact[] => [
  {icon: houseIcon, label: 'School Name:', value: school.schoolname},
  {icon: callIcon, label: 'Contact No:', value: school.schoolphoneno},
  email(school.schoolemailid),
  website(school.schoolwebsite),
  website(school.schoolwebsite, 'ERP LINK'),
  {icon: placeIcon, label: 'Address:', value: school.address},
];

const none = '--';

/**
 * No desk at all gives an empty number, so that row disappears; a desk without a number shows
 * `+91---`. A missing or empty email shows `--` and has no address, so it is not a link.
 */
export const deskContacts = (desk: ParentDeskRecord | null): Contact[] => [
  {icon: phoneIcon, label: 'Mobile Number:', value: desk ? `+91-${desk.phoneno || none}` : ''},
  desk?.emailid ? email(desk.emailid) : {...email(), value: none},
  website(buildSettings.supportWebsite),
];
