import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

/** Gives the pages that lie beneath the one that renders this, the nearest last. */
export const usePagesBeneath = () => {
  const navigation = useContext(NavigationContext);
  const page = useContext(NavigationRouteContext);
  return () => {
    const pages = navigation?.getState()?.routes ?? [];
    const place = pages.findIndex(({key}) => key === page?.key);
    return pages.slice(0, Math.max(place, 0));
  };
};
