import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FactGrid } from '@/shell/uiKit';

/** What is known of the team. */
export function TeamFacts({ team }: { team: TeamDetail }) {
  const { t } = useTranslation();
  const facts = [
    { icon: 'sports', label: t('sports.sport'), value: team.sport },
    {
      icon: 'military_tech',
      label: t('sports.teamForm.classification'),
      value: t.code('teams.classification', team.classification),
    },
    {
      icon: 'wc',
      label: t('sports.teamForm.gender'),
      value: t.code('sports.teamForm', team.gender),
    },
    {
      icon: 'cake',
      label: t('sports.teamDetail.ageRange'),
      value: [team.fromAge, team.toAge].filter(Boolean).join('–'),
    },
    { icon: 'apartment', label: t('sports.branch'), value: team.branch },
    { icon: 'location_on', label: t('sports.teamForm.trainingLocation'), value: team.location, wide: true },
  ] as const;
  const known = facts.filter(({ value }) => value !== '');
  return known.length > 0 && <FactGrid facts={known} />;
}
