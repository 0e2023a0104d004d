import { DetailStack } from '@/shell/chrome/DetailStack';

export default function TeamDetailLayout() {
  return <DetailStack path="/team-detail" />;
}
