/** What a picker of the phone or the browser hands over; it may know no name. */
export type PickedFile = {name?: string; type: string; size: number; uri: string};

/** The user closed the picker without a choice. */
export class PickCancelled extends Error {}

/** The user cuts a photo to any shape (free) or to a size, or it stays whole. Browsers never cut. */
export type Frame = 'free' | 'whole' | {width: number; height: number};
/** `quality` from 0 to 1 makes a photo smaller; browsers keep it as it is. */
export type CameraOptions = {front?: boolean; frame?: Frame; quality?: number};
export type GalleryOptions = {several?: boolean; frame?: Frame};
export type DocumentOptions = {several?: boolean; types?: string[]};
