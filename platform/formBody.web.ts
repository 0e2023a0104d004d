/** A browser reads a file while it sends it, however large that is. */
export const MOST_MEGABYTES = Infinity;

/**
 * What is sent of a form: a browser knows how to send it. A file that has been changed since it was chosen it doesn't
 * send, which would look like a broken connection. So a first look into each fails instead.
 */
export async function formBody(form: FormData, _headers: Headers): Promise<BodyInit> {
  for (const value of form.values()) if (value instanceof File) await value.slice(0, 1).arrayBuffer();
  return form;
}
