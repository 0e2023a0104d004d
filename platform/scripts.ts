// A phone has all of the app's script from the start.
export {};
