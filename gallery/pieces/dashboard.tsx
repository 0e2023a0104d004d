import { useState } from 'react';
import { View } from 'react-native';

import type { GalleryPiece } from '@/gallery/registry';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import { avatarColor } from '@/ui/dashboard/avatars';
import { DashboardGreeting } from '@/ui/dashboard/DashboardGreeting';
import { DashboardHero } from '@/ui/dashboard/DashboardHero';
import { dashRowStyle } from '@/ui/dashboard/DashRow';
import { DayStrip } from '@/ui/dashboard/DayStrip';
import type { DayTone } from '@/ui/dashboard/DayStrip';
import { MonthNav } from '@/ui/dashboard/MonthNav';
import { Pager } from '@/ui/dashboard/Pager';
import { PressableCard } from '@/ui/dashboard/PressableCard';
import { PressableRow } from '@/ui/dashboard/PressableRow';
import { ProgressBar } from '@/ui/dashboard/ProgressBar';
import { RankBadge } from '@/ui/dashboard/RankBadge';
import { SearchBar } from '@/ui/dashboard/SearchBar';
import { SectionHeader } from '@/ui/dashboard/SectionHeader';
import { StatPill, StatPills } from '@/ui/dashboard/StatPill';
import { StatTile } from '@/ui/dashboard/StatTile';
import { ViewMoreList } from '@/ui/dashboard/ViewMoreList';
import { Card } from '@/ui/surface/Card';

const nothing = () => {};
const ATHLETES = {
  en: [
    'Omar Hassan',
    'Layla Nabil',
    'Youssef Adel',
    'Mariam Fouad',
    'Karim Sami',
    'Nour El-Din Abdelrahman',
    'Salma',
  ],
  ar: ['عمر حسن', 'ليلى نبيل', 'يوسف عادل', 'مريم فؤاد', 'كريم سامي', 'نور الدين عبد الرحمن مصطفى', 'سلمى'],
};
const TONES: DayTone[] = ['good', 'good', 'danger', 'neutral', 'warning', 'upcoming', 'neutral'];

function Hero() {
  const { t } = useTranslation();
  const [month, setMonth] = useState({ month: 12, year: 2026 });
  return (
    <DashboardHero
      eyebrow={t('dashboard.title')}
      icon="insights"
      title="86%"
      subtitle={t('dashboard.averagePerformance')}
      display
      counts={[
        {
          key: 'players',
          value: 412,
          label: t('dashboard.count.players'),
          onPress: nothing,
          a11yHint: t('dashboard.a11y.openPlayers'),
        },
        { key: 'teams', value: 28, label: t('dashboard.count.teams'), onPress: nothing },
        { key: 'sports', value: '—', label: t('dashboard.count.sports'), loading: true },
        { key: 'coaches', value: 31, label: t('dashboard.count.coaches') },
      ]}
      footer={<MonthNav {...month} onChange={(next, year) => setMonth({ month: next, year })} />}
    />
  );
}

function Cards() {
  const { t, language } = useTranslation();
  return (
    <>
      <PressableCard
        title={t('dashboard.topPerformers')}
        trailing={t('dashboard.seasonPerformanceHint')}
        icon="emoji_events"
        onPress={nothing}
      >
        <ViewMoreList
          items={ATHLETES[language]}
          style={{ marginTop: 14 }}
          listStyle={{ gap: 8 }}
          renderItem={(name, index) => (
            <PressableRow key={name} onPress={nothing} a11yLabel={name} style={dashRowStyle()}>
              <RankBadge index={index} />
              <Avatar size={34} name={name} color={avatarColor(index)} />
              <Text weight="bold" size="small" numberOfLines={1} style={{ flex: 1 }}>
                {name}
              </Text>
              <Text weight="extrabold" size="small" color={colors.accentInk}>
                {`${96 - index * 3}%`}
              </Text>
            </PressableRow>
          )}
        />
      </PressableCard>
      <PressableCard
        title={t('dashboard.injuries')}
        icon="healing"
        headerRight={<MonthNav tone="surface" month={3} year={2026} onChange={nothing} />}
      >
        <StatPills>
          <StatPill value={7} label={t('dashboard.activeInjuries')} tint={colors.tintRed} fg={colors.red} />
          <StatPill value={3} label={t('dashboard.inTherapy')} tint={colors.tintGold} fg={colors.accentInk} />
          <StatPill
            value=""
            label={t('dashboard.avgRecovery')}
            tint={colors.tintGreen}
            fg={colors.greenDeep}
            loading
          />
        </StatPills>
      </PressableCard>
    </>
  );
}

function Days() {
  const [selected, setSelected] = useState('2026-03-12');
  return (
    <DayStrip
      items={Array.from({ length: 31 }, (_, index) => {
        const key = `2026-03-${String(index + 1).padStart(2, '0')}`;
        return {
          key,
          weekdayLabel: 'SMTWTFS'[index % 7] ?? '',
          dayLabel: String(index + 1),
          tone: TONES[index % 7] ?? 'neutral',
          isToday: index === 13,
          isSelected: key === selected,
        };
      })}
      onPressDay={setSelected}
    />
  );
}

function Search() {
  const [text, setText] = useState('');
  return (
    <>
      <SearchBar
        placeholder="Search athletes"
        value={text}
        onChangeText={setText}
        filter
        onFilterPress={nothing}
      />
      <SearchBar placeholder="Only a picture of a search bar" />
    </>
  );
}

function Pages() {
  const [page, setPage] = useState(0);
  return <Pager page={page} pageCount={3} onChange={setPage} />;
}

export const pieces: GalleryPiece[] = [
  {
    name: 'DashboardHero',
    render: () => (
      <>
        <DashboardGreeting firstName="Layla" />
        <DashboardGreeting />
        <Hero />
        <DashboardHero
          eyebrow="Your next training"
          title="Under-14 girls, strength and conditioning with the national team’s coach"
          subtitle="Today at 18:30 · Hall 2"
        />
        <DashboardHero eyebrow="Overview" icon="insights" title="" display loading />
      </>
    ),
  },
  { name: 'Dashboard cards', render: () => <Cards /> },
  { name: 'DayStrip', render: () => <Days /> },
  { name: 'SearchBar', render: () => <Search /> },
  { name: 'Pager', render: () => <Pages /> },
  {
    name: 'Tiles and bars',
    render: () => (
      <>
        <SectionHeader title="This month" trailing="12 records" />
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <StatTile
            label="Matches"
            value={0}
            sub="of 14 planned"
            icon="emoji_events"
            topBorderColor={colors.gold}
          />
          <StatTile
            label="Injuries in the under-14 team"
            value={null}
            icon="healing"
            iconColor={colors.red}
          />
          <StatTile label="Points" value={1} sub="loading" loading />
        </View>
        <Card style={{ gap: 14 }}>
          <ProgressBar pct={0} />
          <ProgressBar pct={42} />
          <ProgressBar pct={140} color={colors.green} height={10} />
        </Card>
        <Card style={{ flexDirection: 'row', gap: 12 }}>
          <Avatar initials="OH" />
          <Avatar initials="LN" uri="https://club.invalid/no-such-photo.jpg" color={colors.green} size={56} />
          <Avatar initials="—" rounded={999} color={colors.tintGold} fg={colors.accentInk} />
        </Card>
      </>
    ),
  },
];
