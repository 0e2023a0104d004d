// Who has the system choose all colours sees no backgrounds, and so nothing of what is chosen.
const CHOSEN = ':is([aria-pressed=true], [aria-selected=true], [aria-checked=true])';
const look = document.createElement('style');
look.textContent = `@media (forced-colors: active) {
  ${CHOSEN}, ${CHOSEN} * {
    forced-color-adjust: none;
    background: SelectedItem !important;
    color: SelectedItemText !important;
  }
}`;
document.head.append(look);

/** Tells which one of several buttons is chosen. Browsers know buttons only as pressed or not. */
export const chosenState = (chosen?: boolean) => ({ 'aria-pressed': chosen });
