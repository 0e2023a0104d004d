/** The digits of a typed text. Arabic keyboards type their own, so those count as well. */
export function typedDigits(text: string, most: number): string {
  return text
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x0660))
    .replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x06f0))
    .replace(/[^0-9]/g, '')
    .slice(0, most);
}

export const padded = (value: number, length = 2): string => String(value).padStart(length, '0');
