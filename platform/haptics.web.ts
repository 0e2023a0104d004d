/** For a choice that took effect under the finger. */
export function hapticTap(): void {}

export function hapticSuccess(): void {}

export function hapticError(): void {}
