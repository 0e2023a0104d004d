export const send = (address: string, init: RequestInit): Promise<Response> => fetch(address, init);
