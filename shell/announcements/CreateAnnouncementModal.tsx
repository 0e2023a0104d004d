interface Props {
  /** The user has left the form, or the announcement is out. */
  onClose: () => void;
}

/** Shown for as long as it is drawn. */
export function CreateAnnouncementModal(_props: Props) {
  return null;
}
