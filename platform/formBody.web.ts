/** What is sent of a form: a browser knows how to send it. */
export const formBody = (form: FormData, _headers: Headers): BodyInit => form;
