/*
 * Builds the circulars' search over their name, description and author.
 */
import type {CircularRecord} from '@/contract/messages';
import {searchOf} from '@/lib/html/searchOf';

export const searchCirculars = searchOf((circular: CircularRecord) => [
  circular.name,
  circular.discription_wh,
  circular.createdby,
]);
