// Phones mark the focused control themselves.
export {};
