/*
 * Shows one rival's standing in a sheet: the summary and counts come from the rival handed in,
 * while Breakdown loads the rest by id. The parent opens and closes the sheet by giving or
 * withholding the rival, and actionsFor supplies the buttons.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { DetailGrid, DetailSheet, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Breakdown } from './Breakdown';
import type { RivalStanding } from './records';
import { Tallies } from './Tallies';
import type { useRivalActions } from './useRivalActions';
import { formatRate, introduce } from './words';

interface Props {
  /** The sheet is open while there is one. */
  rival: RivalStanding | undefined;
  /**
   * Typed from the hook itself, so a change to what the hook returns is noticed here.
   */
  actionsFor: ReturnType<typeof useRivalActions>['actionsFor'];
  onClose: () => void;
}

/** The club's record against one rival. */
export function RivalDetailSheet({ rival, actionsFor, onClose }: Props) {
  const { t } = useTranslation();
  // This runs while the sheet is closed too, so actionsFor has to accept undefined. An action that
  // comes back empty gets no button, since the filter below removes it.
  const { edit, reactivate, remove } = actionsFor(rival);
  // A rival with noId has no id of the server's to ask with, so it gets the summary and counts but
  // no Breakdown.
  return (
    <DetailSheet
      visible={rival !== undefined}
      onClose={onClose}
      eyebrow={t('rivals.eyebrow')}
      icon="shield"
      {...(rival ? introduce(rival, t) : { title: '' })}
      actions={[
        edit && { ...edit, tone: 'ghost' as const },
        remove && { ...remove, tone: 'danger' as const },
        reactivate && { ...reactivate, tone: 'gold' as const },
      ].filter((one) => !!one)}
    >
      {rival && (
        <>
          <Summary {...rival} />
          <DetailGrid
            items={[
              { icon: 'sports_score', label: t('rivals.played'), value: rival.played },
              { icon: 'event', label: t('rivals.scheduled'), value: rival.scheduled },
            ]}
          />
          {!rival.noId && <Breakdown id={rival.id} />}
        </>
      )}
    </DetailSheet>
  );
}

function Summary(rival: RivalStanding) {
  const { t } = useTranslation();
  return (
    <View style={styles.summary}>
      <Tallies {...rival} />
      <View style={styles.rate}>
        <Text size="micro" weight="bold" color={colors.muted}>
          {t('rivals.winRate').toUpperCase()}
        </Text>
        <Text size="figure" weight="extrabold" color={colors.brandInk}>
          {formatRate(rival.winRate)}
        </Text>
        <Text size="caption" color={colors.muted}>
          {t('rivals.playedCount', { count: rival.played })}
        </Text>
      </View>
    </View>
  );
}

/**
 * The border is set on the start side, so it stays between the tallies and the rate when the
 * layout runs from right to left.
 */
const styles = themedStyleSheet((palette) => ({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  rate: {
    flexGrow: 3,
    alignItems: 'center',
    borderStartWidth: 1,
    borderStartColor: palette.border,
  },
}));
