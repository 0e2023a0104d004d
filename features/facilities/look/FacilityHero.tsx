import { ModuleHero } from '@/shell/uiKit';

interface Props {
  eyebrow: string;
  title: string;
  subtitle: string;
  /** The title is a price. */
  display?: boolean;
  accent: string | null;
}

/** What is being booked. */
export const FacilityHero = ({ display, ...hero }: Props) => <ModuleHero {...hero} isFigure={display} />;
