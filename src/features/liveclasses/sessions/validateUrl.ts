const host = String.raw`(?:[a-z\d]\.?[a-z]{2}|\d(?:\.\d{1,3}){3})`;
const port = String.raw`(?::\d+)?`;
const path = String.raw`(?:\/[-a-z\d%_.~+]*)*`;
const query = String.raw`(?:\?[-a-z\d;&%_.~+=]*)?`;
const fragment = String.raw`(?:#[-a-z\d_]*)?`;

/**
 * What an address ends with. Only the last letters of its host are looked at: a pattern for the whole
 * of it takes minutes for some texts.
 */
const end = new RegExp(`${host}${port}${path}${query}${fragment}$`, 'i');

/** Whether a text is a web address that can be joined. */
export const validateUrl = (text: string) => /https?:\/\//.test(text) && end.test(text);
