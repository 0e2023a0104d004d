import { Fragment } from 'react';

import type { LineupPlayer } from '@/data/matches/lineup';
import type { MatchScore } from '@/data/matches/score';
import { useTranslation } from '@/i18n/useTranslation';
import { FormCheckbox, FormSection } from '@/shell/uiKit';
import { colors } from '@/theme';
import { FieldPair } from '@/ui/form/FieldPair';

import { AddRowButton } from './AddRowButton';
import { CountField } from './CountField';
import { StatRow } from './StatRow';

interface Props {
  score: MatchScore;
  change: (changes: Partial<MatchScore>) => void;
  lineup: readonly LineupPlayer[];
}

const MOST_GOALS = 99;
/** With extra time. */
const LAST_MINUTE = 120;

let added = 0;
/** Tells new rows apart until the server numbers them. */
const newId = () => `new-${(added += 1)}`;

/** Who scored, who was booked, and who came on. */
export function StatisticFields({ score, change, lineup }: Props) {
  const { t } = useTranslation();
  const { scorers, participatedIds } = score;
  const bench = lineup.filter(({ role, noId }) => role === 'substitute' && !noId);
  const cards = [
    {
      list: 'yellowCards',
      label: t('matches.yellowCard'),
      add: t('matches.addYellowCard'),
      remove: t('matches.a11yRemoveYellowCard'),
      tone: colors.gold,
    },
    {
      list: 'redCards',
      label: t('matches.redCard'),
      add: t('matches.addRedCard'),
      remove: t('matches.a11yRemoveRedCard'),
      tone: colors.red,
    },
  ] as const;
  return (
    <>
      <FormSection
        icon="sports_soccer"
        title={t('matches.scorersSection')}
        subtitle={t('matches.scorersSectionHint')}
      />
      {scorers.map((row) => (
        <StatRow
          key={row.id}
          row={row}
          lineup={lineup}
          label={t('matches.player')}
          removeLabel={t('matches.a11yRemoveScorer')}
          onChange={(playerId) => change({ scorers: withRow(scorers, { ...row, playerId }) })}
          onRemove={() => change({ scorers: withoutRow(scorers, row) })}
        >
          <FieldPair>
            <CountField
              label={t('matches.goals')}
              value={row.goals}
              onChange={(goals) => change({ scorers: withRow(scorers, { ...row, goals }) })}
              max={MOST_GOALS}
            />
            <CountField
              label={t('matches.assists')}
              value={row.assists}
              onChange={(assists) => change({ scorers: withRow(scorers, { ...row, assists }) })}
              max={MOST_GOALS}
            />
          </FieldPair>
        </StatRow>
      ))}
      <AddRowButton
        label={t('matches.addScorer')}
        onPress={() =>
          change({ scorers: [...scorers, { id: newId(), playerId: '', goals: '1', assists: '0' }] })
        }
      />

      <FormSection icon="style" title={t('matches.cardsSection')} subtitle={t('matches.cardsSectionHint')} />
      {cards.map(({ list, label, add, remove, tone }) => (
        <Fragment key={list}>
          {score[list].map((row) => (
            <StatRow
              key={row.id}
              row={row}
              lineup={lineup}
              label={label}
              removeLabel={remove}
              tone={tone}
              onChange={(playerId) => change({ [list]: withRow(score[list], { ...row, playerId }) })}
              onRemove={() => change({ [list]: withoutRow(score[list], row) })}
            >
              <CountField
                label={t('matches.minute')}
                value={row.minute}
                onChange={(minute) => change({ [list]: withRow(score[list], { ...row, minute }) })}
                max={LAST_MINUTE}
              />
            </StatRow>
          ))}
          <AddRowButton
            label={add}
            onPress={() => change({ [list]: [...score[list], { id: newId(), playerId: '', minute: '' }] })}
          />
        </Fragment>
      ))}

      {bench.length > 0 && (
        <FormSection
          icon="swap_horiz"
          title={t('matches.substitutesSection')}
          subtitle={t('matches.substitutesSectionHint')}
        />
      )}
      {bench.map(({ id, name }) => {
        const played = participatedIds.includes(id);
        return (
          <FormCheckbox
            key={id}
            label={name}
            hint={t(played ? 'matches.played' : 'matches.didNotPlay')}
            value={played}
            onValueChange={() =>
              change({
                participatedIds: played
                  ? participatedIds.filter((other) => other !== id)
                  : [...participatedIds, id],
              })
            }
          />
        );
      })}
    </>
  );
}

interface Row {
  id: string;
}

const withRow = <Kind extends Row>(rows: readonly Kind[], changed: Kind): Kind[] =>
  rows.map((row) => (row.id === changed.id ? changed : row));

const withoutRow = <Kind extends Row>(rows: readonly Kind[], { id }: Row): Kind[] =>
  rows.filter((row) => row.id !== id);
