/** Phones keep the keyboard's place by themselves. */
export function keepKeyboard(): void {}
