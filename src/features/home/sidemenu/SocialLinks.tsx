/*
 * Reads the school's pages and its location from the store and hands them, in a fixed order with
 * names and icons, to the shared row of link buttons. An entry whose address is unknown is handed
 * on too, with an undefined address.
 */
import {Platform} from 'react-native';

import facebook from '@/Assets/Images/social-media/facebook.png';
import instagram from '@/Assets/Images/social-media/instagram.png';
import map from '@/Assets/Images/social-media/map.png';
import twitter from '@/Assets/Images/social-media/twitter.png';
import website from '@/Assets/Images/social-media/website.png';
import youtube from '@/Assets/Images/social-media/youtube.png';
import type {SchoolLocation} from '@/contract/home';
import {useAppSelector} from '@/Store/hooks';

import {LinkButtons} from '../header/LinkButtons';

/** The way to the school, from where the phone is. */
const directionsTo = ({latitude, longitude}: SchoolLocation) => {
  // Both coordinates are needed: 12.5 and 77.5 give "12.5+77.5", while one alone gives undefined
  // and so no directions.
  const place = latitude && longitude ? `${latitude}+${longitude}` : undefined;
  // The brackets matter: without them the place would be joined to the Android prefix only.
  return place && (Platform.OS === 'ios' ? 'maps://app?daddr=' : 'google.navigation:q=') + place;
};

/** Where the school is to be found, on the net and on the map. */
export const SocialLinks = () => {
  // This may still be missing, hence the optional reads below; the location is destructured and
  // must be an object.
  const pages = useAppSelector(state => state.dashboard.socialConnect);
  const location = useAppSelector(state => state.dashboard.location);
  const links = [
    {name: 'Facebook', source: facebook, address: pages?.fb_url},
    {name: 'Twitter', source: twitter, address: pages?.twitter_url},
    {name: 'YouTube', source: youtube, address: pages?.youtube_url},
    {name: 'Instagram', source: instagram, address: pages?.insta_url},
    {name: 'Website', source: website, address: pages?.web_site},
    {name: 'Location', source: map, address: directionsTo(location)},
  ];
  return <LinkButtons links={links} />;
};
