/** A phone's screen reader presses every control; only a browser's keyboard needs help. */
export {};
