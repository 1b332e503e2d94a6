/*
 * Holds the state of an address search, in which only the latest request may change the results.
 */
import {useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {useLastRequest} from '@/components/states/useLastRequest';
import {searchPlaces, type FoundPlace} from '@/services/places';

/** Searches for places. */
export const usePlaceSearch = () => {
  const [isSearching, setIsSearching] = useState(false);
  const [found, setFound] = useState<FoundPlace[]>([]);
  // Starts a new request and gives back a function that tells whether it is still the latest.
  const begin = useLastRequest();
  const drop = () => {
    // What is still being searched for counts no more.
    begin();
    setIsSearching(false);
    setFound([]);
  };

  const search = async (text: string) => {
    // Blank input ends here and leaves a running search untouched.
    if (!text.trim()) {
      ShowAlert('Please enter a address to search');
      return;
    }
    const counts = begin();
    setIsSearching(true);
    // A failure becomes undefined, an empty list stays a list, so the alerts below can tell them
    // apart.
    const places = await searchPlaces(text).catch(() => undefined);
    // A newer search or a drop has taken over and owns the state.
    if (!counts()) {
      return;
    }
    setIsSearching(false);
    setFound(places ?? []);
    if (!places) {
      ShowAlert('The search for this address failed. Please try again.');
    } else if (!places.length) {
      ShowAlert('No matching result found.');
    }
  };
  return {search, isSearching, found, drop};
};
