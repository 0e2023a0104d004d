import { pickArray, pickString } from '@/core/server/readers';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

import { FactRows } from '../parts/FactRows';
import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { TileHead } from '../parts/TileHead';
import { useReport } from '../reports';

/** When and from where the player has signed in. */
export function LoginTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = useReport('login-history', playerId, toLogins);
  return (
    <Report query={report}>
      {(logins) => (
        <Section icon="history" title={t('athletes.tabs.login')} count={logins.length}>
          {logins.map(({ platform, time, date, ip, device }, index) => (
            <Card key={index} padding={14}>
              <TileHead
                icon={iconOf(platform)}
                title={t.code('player.platforms', platform.toLowerCase(), {
                  defaultValue: platform || t('player.logins.login'),
                })}
                detail={time}
              />
              <FactRows
                rows={[
                  { label: t('common.date'), value: longDate(date) },
                  { label: t('player.logins.ip'), value: ip },
                  { label: t('player.logins.device'), value: device },
                ]}
              />
            </Card>
          ))}
        </Section>
      )}
    </Report>
  );
}

const toLogins = (answer: unknown) =>
  pickArray(answer, ['results', 'data']).map((row) => ({
    platform: pickString(row, ['platform']),
    time: pickString(row, ['formatted_time']),
    date: pickString(row, ['formatted_date']),
    ip: pickString(row, ['ip_address']),
    device: pickString(row, ['user_agent']),
  }));

function iconOf(platform: string): IconName {
  if (/mobile|app/i.test(platform)) return 'smartphone';
  return /web|browser/i.test(platform) ? 'public' : 'login';
}
