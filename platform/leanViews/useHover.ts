/** Nothing in the app changes under a pointer, so no button need listen for one: the library's do at nineteen places. */
export default function useHover(): void {}
