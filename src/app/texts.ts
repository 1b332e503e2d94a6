/** The text catalogue: one table of translations for each language. Every visible text still stands in its screen. */
const tables: Record<string, Record<string, string>> = {en: {}};

let language = 'en';

export const setLanguage = (code: string) => {
  language = code in tables ? code : 'en';
};

export const translate = (key: string) => tables[language]?.[key] ?? key;

setLanguage('en');
