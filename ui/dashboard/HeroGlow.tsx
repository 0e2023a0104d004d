import { scale } from '@/ui/base/scale';
import { Glow } from '@/ui/surface/HeroGlow';

/** The light behind a hero's lower end corner. */
export function HeroGlow({ size = scale(230) }: { size?: number }) {
  return <Glow size={size} strength={0.42} reach={0.66} style={{ bottom: -90, end: -50 }} />;
}
