/** Adds the fields that hold something; the server keeps what isn't sent. */
export function appendGiven(
  form: FormData,
  fields: Readonly<Record<string, string | null | undefined>>,
): void {
  for (const [name, text] of Object.entries(fields)) if (text) form.append(name, text);
}
