export const leaveTitles = 'Sick Leave, Family Function, Out of Station, Medical Check-up, Other';
export const bookTypes = 'Fiction, Non-fiction, Reference, Textbook, Magazine';
export const libraries = 'Main Library, Junior Library';
export const shelves = 'Rack A, Rack B, Rack C, Rack D';
