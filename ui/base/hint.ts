/** What a press does, for those who hear it after the control's name. */
export const hint = (text?: string) => ({ accessibilityHint: text });
