/** Phones keep the keyboard's place by themselves. */
export function keepKeyboard(): void {}

/** The `ref` of the control with which a dialog opens. Only a keyboard needs one. */
export function opensDialog(_control: unknown): void {}
