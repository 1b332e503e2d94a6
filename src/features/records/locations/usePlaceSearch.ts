import {useEffect, useRef, useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';
import {searchPlaces, type FoundPlace} from '@/services/places';

/** Searches for places: of several searches the last one counts, and none after the screen is closed. */
export const usePlaceSearch = () => {
  const [isSearching, setIsSearching] = useState(false);
  const [found, setFound] = useState<FoundPlace[]>([]);
  const turn = useRef(0);
  const drop = () => {
    turn.current += 1;
    setIsSearching(false);
    setFound([]);
  };
  useEffect(
    () => () => {
      turn.current += 1;
    },
    [],
  );

  const search = async (text: string) => {
    if (!text.trim()) {
      ShowAlert('Please enter a address to search');
      return;
    }
    const mine = ++turn.current;
    setIsSearching(true);
    const places = await searchPlaces(text).catch(() => undefined);
    if (mine !== turn.current) {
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
