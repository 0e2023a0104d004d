interface Props {
  visible: boolean;
  onClose: () => void;
}

/** The inbox, which drops down under the header. */
export function NotificationsPanel(_props: Props) {
  return null;
}
