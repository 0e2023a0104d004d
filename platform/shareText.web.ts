/** Opens the system's share sheet. False where there is none and the text has been copied instead. */
export async function shareText(text: string): Promise<boolean> {
  if (!('share' in navigator)) {
    await (navigator as Navigator).clipboard.writeText(text);
    return false;
  }
  // Who closes the sheet without sharing has changed their mind, which is no failure.
  await navigator.share({ text }).catch((failure: Error) => {
    if (failure.name !== 'AbortError') throw failure;
  });
  return true;
}
