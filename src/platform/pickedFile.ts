/** What a picker of the phone or the browser hands over; it may know no name. */
export type PickedFile = {name?: string; type: string; size: number; uri: string};

/** The user closed the picker without a choice. */
export class PickCancelled extends Error {}

export type PhotoOptions = {front?: boolean};
export type DocumentOptions = {several?: boolean; types?: string[]};
