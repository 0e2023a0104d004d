import { View } from 'react-native';

import { monthKey } from '@/core/dates/months';
import type { Medication } from '@/data/medication/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  BrandLoader,
  OverlaySection,
  InSight,
  MonthNav,
  OverlayNote,
  QueryBoundary,
  Text,
} from '@/shell/uiKit';

import { DayGrid } from './DayGrid';
import { DaySchedule } from './DaySchedule';
import { Facts } from './Facts';
import { Prescriptions } from './Prescriptions';
import type { MedicationRecord } from './useMedicationRecord';

interface Props {
  record: MedicationRecord;
  onEdit?: (medication: Medication) => void;
  /** Other months can be leafed to. */
  monthNav?: boolean;
}

/** The patient, the prescriptions, and the doses of a month. */
export function MedicationRecordBody({ record, onEdit, monthNav = false }: Props) {
  const { t } = useTranslation();
  const { detail, data, month, year, day } = record;
  // While another month comes, no dose of the one before can be marked.
  const below = detail.isPlaceholderData ? undefined : day;
  const months = (
    <View style={{ alignItems: 'center', marginVertical: 8 }}>
      <MonthNav
        tone="surface"
        month={month}
        year={year}
        onChange={(next, ofYear) => record.showMonth({ month: next, year: ofYear })}
      />
    </View>
  );
  return (
    <>
      {/* A month that can't be read must not keep the others away. */}
      {monthNav && detail.isLoadingError && months}
      <QueryBoundary
        compact
        query={detail}
        loadingLabel={t('medical.medication.loadingDetail')}
        errorTitle={t('medical.medication.detailError')}
        skeleton={<BrandLoader size={48} label={t('medical.medication.loadingDetail')} />}
      >
        {data && (
          <>
            <Facts {...data.player} />
            <OverlaySection
              icon="receipt_long"
              title={t('medical.medication.prescriptions')}
              count={data.medications.length}
            />
            {data.medications.length === 0 && (
              <OverlayNote icon="info">{t('medical.medication.noPrescriptions')}</OverlayNote>
            )}
            <Prescriptions
              medications={data.medications}
              onEdit={record.mayEdit ? onEdit : undefined}
              mayDelete={record.mayDelete}
            />
            <OverlaySection icon="calendar_month" title={t('medical.medication.calendar')} />
            {monthNav ? (
              months
            ) : (
              <Text align="center" size="title" weight="extrabold" style={{ marginVertical: 8 }}>
                {`${t(`dashboard.month.${monthKey(month)}`)} ${year}`}
              </Text>
            )}
            <DayGrid
              days={data.calendar.days}
              shown={day}
              onOpen={record.openDay}
              isOutdated={detail.isPlaceholderData}
            />
            <InSight open={below ? record.opened : null}>
              {below && (
                <DaySchedule
                  day={below}
                  mayMark={record.mayMark}
                  read={record.readAgain}
                  patient={data.player.name}
                />
              )}
            </InSight>
            {day && !data.canMarkDoseTaken && (
              <OverlayNote icon="lock">{t('medical.medication.cannotMark')}</OverlayNote>
            )}
          </>
        )}
      </QueryBoundary>
    </>
  );
}
