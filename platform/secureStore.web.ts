// A browser has no vault. A secret lives as long as its tab, so a shared computer doesn't keep it.

export async function getSecret(key: string): Promise<string | null> {
  return sessionStorage.getItem(key);
}

export async function setSecret(key: string, value: string): Promise<void> {
  sessionStorage.setItem(key, value);
}

export async function deleteSecret(key: string): Promise<void> {
  sessionStorage.removeItem(key);
}
