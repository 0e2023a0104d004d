import type { ReactNode } from 'react';
import { View } from 'react-native';

import { localised } from '@/i18n/localised';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconChip, NoteLine, PrimaryAction, SectionHead, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { MemberPackage } from '../records/basket';
import type { FacilityService, OfferedPackage } from '../records/catalogue';
import { money } from '../words';

interface Props {
  service: FacilityService;
  owned: readonly MemberPackage[];
  /** Sessions in the basket that a course pays for; undefined while the basket isn't read. */
  inBasket: number | undefined;
  buying: boolean;
  onBuy: (id: string) => void;
}

/** The member's courses for a service, and those on sale. */
export function PackagePanel({ service: { packages }, owned, inBasket, buying, onBuy }: Props) {
  const { t } = useTranslation();
  const usable = owned.filter(({ isExpired, remaining, isPaid }) => !isExpired && remaining > 0 && isPaid);
  return (
    <>
      {usable.map((course) => (
        <OwnedCourse key={course.id} course={course}>
          {inBasket !== undefined && <StillFree left={course.remaining} inBasket={inBasket} />}
        </OwnedCourse>
      ))}
      {owned
        .filter(({ isPaid }) => !isPaid)
        .map(({ id, packageName }) => (
          <NoteLine key={id} icon="schedule" tone="warning">
            {inOneLine([packageName, t('facilities.packages.payAtDesk')], ' — ')}
          </NoteLine>
        ))}
      {packages.length > 0 && (
        <SectionHead
          title={t(usable.length ? 'facilities.packages.needMore' : 'facilities.packages.buyHeading')}
        />
      )}
      {packages.map((course) => (
        <CourseOnSale key={course.id} course={course} buying={buying} onBuy={() => onBuy(course.id)} />
      ))}
    </>
  );
}

function OwnedCourse({ course, children }: { course: MemberPackage; children: ReactNode }) {
  const { t } = useTranslation();
  const { packageName, remaining: left, sessionsTotal: total, expiresOn } = course;
  return (
    <Card style={styles.row}>
      <IconChip name="confirmation_number" size={40} background={colors.tintGreen} color={colors.greenDeep} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1}>
          {packageName}
        </Text>
        <Text size="small" color={colors.muted}>
          {inOneLine([
            t('facilities.packages.sessionsLeft', { left, count: total }),
            expiresOn && t('facilities.packages.expires', { date: longDate(expiresOn) }),
          ])}
        </Text>
        {children}
      </View>
    </Card>
  );
}

/** How many sessions of a course can be booked beside those in the basket. */
function StillFree({ left, inBasket }: { left: number; inBasket: number }) {
  const { t } = useTranslation();
  const count = Math.max(0, left - inBasket);
  return (
    <Text size="small" weight="bold" color={count > 0 ? colors.greenDeep : colors.muted}>
      {inOneLine([
        count > 0 ? t('facilities.packages.canBookNow', { count }) : t('facilities.packages.allPicked'),
        inBasket > 0 && t('facilities.packages.inBasket', { count: inBasket }),
      ])}
    </Text>
  );
}

interface OnSaleProps {
  course: OfferedPackage;
  buying: boolean;
  onBuy: () => void;
}

function CourseOnSale({ course, buying, onBuy }: OnSaleProps) {
  const { t } = useTranslation();
  const { sessions, validDays: days, cancelCutoffHours: hours, price } = course;
  const name = localised(course.name, course.nameAr);
  return (
    <Card style={styles.row}>
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1}>
          {name}
        </Text>
        <Text size="small" color={colors.muted}>
          {t('facilities.packages.terms', {
            sessions: t('facilities.packages.sessionCount', { count: sessions }),
            days: t('facilities.packages.dayCount', { count: days }),
          })}
        </Text>
        {hours !== null && (
          <Text size="caption" color={colors.muted}>
            {t('facilities.packages.cancelCutoff', { hours })}
          </Text>
        )}
        <Text weight="extrabold">{money(price, t)}</Text>
      </View>
      <PrimaryAction
        icon="shopping_basket"
        label={t('facilities.packages.buy')}
        accessibilityLabel={t('facilities.packages.buyA11y', { name })}
        disabled={buying}
        onPress={onBuy}
      />
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
}));
