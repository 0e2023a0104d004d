/** Phones keep the keyboard's place by themselves. */
export function keepKeyboard(): void {}

/** The `ref` of the control or heading with which a dialog opens. Only a keyboard needs one. */
export function opensDialog(_place: unknown): void {}

/** The `ref` of what a press brings onto the page. */
export function takesKeyboard(_place: unknown): void {}

/** For a button that brings more rows. */
export function awaitRows(_tell: (count: number) => void): void {}
