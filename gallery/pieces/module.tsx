/*
 * Shows the building blocks of a module screen: heroes, headings, count tiles, facts, row cards,
 * filters and a legend. Each group is a component that draws the same block several times with
 * different props, so that its variants and edge values stand side by side. Most of it is fixed
 * sample data with presses that do nothing; the row cards and filters keep local state, so that a
 * long press or a choice has a visible effect. The list at the end gives each group its name and
 * the function that renders it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ApiError } from '@/core/server/api';
import type { GalleryPiece } from '@/gallery/registry';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Button } from '@/ui/base/Button';
import { Icon } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { TextButton } from '@/ui/base/TextButton';
import { CountTile, CountTiles } from '@/ui/module/CountTile';
import { FactGrid } from '@/ui/module/FactGrid';
import { Facts } from '@/ui/module/Facts';
import { FigureBar } from '@/ui/module/FigureBar';
import { FilterChips } from '@/ui/module/FilterChips';
import { FilterLine } from '@/ui/module/FilterLine';
import { FilterPicker } from '@/ui/module/FilterPicker';
import { Legend } from '@/ui/module/Legend';
import { MetaLine, NoteLine } from '@/ui/module/MetaLine';
import { ModuleHero } from '@/ui/module/ModuleHero';
import { PersonIdentity } from '@/ui/module/PersonIdentity';
import { PhoneLine } from '@/ui/module/PhoneLine';
import { PrimaryAction } from '@/ui/module/PrimaryAction';
import { RowCard } from '@/ui/module/RowCard';
import { Eyebrow, SectionHead } from '@/ui/module/SectionHead';
import { TonePill } from '@/ui/module/TonePill';

/**
 * One shared handler for the buttons and cards that have to be pressable here but have nothing to
 * carry out.
 */
const nothing = () => {};

/**
 * Draws the same hero without figures, with three, with four, and with one figure beside an action
 * button.
 */
function Heroes() {
  const { t } = useTranslation();
  // `as const` keeps the icon's type as its exact name instead of any string, which a prop that
  // accepts only known icon names needs.
  const hero = {
    eyebrow: t('more.sections.health'),
    title: t('more.tools.medical.title'),
    subtitle: t('more.tools.medical.desc'),
    icon: 'medical_services',
  } as const;
  // Values come as text or as a number, such as '128' and 12480, and one entry is marked as
  // loading while it already has a value. The order matters, because the heroes below take their
  // figures from the front with `slice`.
  const stats = [
    { key: 'players', label: t('athletes.tab.players'), value: '128' },
    { key: 'teams', label: t('sports.teams'), value: '9', loading: true },
    { key: 'sports', label: t('nav.sports'), value: 12480 },
    { key: 'more', label: t('nav.more'), value: '4' },
  ];
  return (
    <>
      <ModuleHero {...hero} />
      <ModuleHero {...hero} stats={stats.slice(0, 3)} />
      <ModuleHero {...hero} stats={stats} />
      <ModuleHero
        {...hero}
        stats={stats.slice(0, 1)}
        action={<Button look="gold" icon="add" label={t('common.select')} onPress={nothing} />}
      />
    </>
  );
}

/**
 * Shows section heads with a pill or a button at their end, then a row of two actions that share
 * its width, one of them busy. Below come the smaller lines for a time, a phone number and notes,
 * the notes once in the default tone and once as a warning.
 */
function Headings() {
  const { t } = useTranslation();
  return (
    <>
      <SectionHead icon="groups" title={t('sports.teams')}>
        <TonePill tone="neutral" label="12" />
      </SectionHead>
      <SectionHead icon="person" title={t('athletes.tab.players')}>
        <PrimaryAction icon="add" label={t('common.select')} onPress={nothing} />
      </SectionHead>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <PrimaryAction shares tone="ghost" icon="download" label={t('common.select')} onPress={nothing} />
        <PrimaryAction shares busy icon="add" label={t('common.select')} onPress={nothing} />
      </View>
      <Eyebrow label={t('athletes.tab.players')}>
        <TextButton label={t('common.seeAll')} onPress={nothing} />
      </Eyebrow>
      <MetaLine icon="schedule" text="18:00 – 19:30" />
      <PhoneLine phone="+20 100 123 4567" />
      <NoteLine>{t('errors.crashBody')}</NoteLine>
      <NoteLine tone="warning" icon="warning">
        {t('errors.offlineBody')}
      </NoteLine>
    </>
  );
}

/**
 * Covers a plain tile, a pressable one with a four-digit value, one that is loading although it
 * has a value, and one at 0 with a detail. Zero is a real count here, not a missing one.
 */
function Tiles() {
  const { t } = useTranslation();
  return (
    <CountTiles>
      <CountTile icon="groups" tone="positive" label={t('sports.teams')} value={7} />
      <CountTile
        icon="person"
        tone="warning"
        label={t('athletes.tab.players')}
        value={1204}
        onPress={nothing}
      />
      <CountTile icon="sports_soccer" tone="negative" label={t('nav.sports')} value={3} loading />
      <CountTile icon="apps" label={t('nav.more')} value={0} detail={t('common.all')} />
    </CountTiles>
  );
}

/**
 * The facts include a dash where a date is missing and a long text that tests how a value wraps.
 * The first bar's value is a percentage that agrees with its text: 12 of 16 is 75. The second has
 * `null`, which stands for no figure, as opposed to a figure of 0.
 */
function FactCards() {
  const { t } = useTranslation();
  return (
    <>
      <FactGrid
        facts={[
          { icon: 'groups', label: t('sports.teams'), value: 'U16 Falcons' },
          { icon: 'cake', label: t('athletes.info.dateOfBirth'), value: '—' },
          {
            icon: 'apartment',
            label: t('athletes.info.branch'),
            value: 'The branch by the river, new grounds',
          },
        ]}
      />
      <FigureBar label={t('sports.teams')} value={75} text="12/16" />
      <FigureBar label={t('nav.sports')} value={null} />
    </>
  );
}

/**
 * Draws four cards that differ in where their extra content sits: a separate head, an accent
 * colour, a footer with an action, and an edit button at the side. The names in Arabic script show
 * the card with right-to-left text, and one fact is left empty to show a label without a value.
 */
function Rows() {
  // Counts long presses on the first card and is shown in its warning pill, so each long press can
  // be seen to arrive: the pill goes from 0 to 1, then 2. An ordinary press leaves it alone.
  const [held, setHeld] = useState(0);
  const { t } = useTranslation();
  return (
    <>
      <RowCard
        accessibilityLabel="Omar Hassan"
        onPress={nothing}
        onLongPress={() => setHeld(held + 1)}
        head={<PersonIdentity name="Omar Hassan" meta={t('sports.teams')} />}
      >
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <TonePill tone="positive" label="7.4" dot />
          <TonePill tone="warning" icon="schedule" label={String(held)} />
        </View>
        <Facts
          items={[
            { label: t('sports.teams'), value: 'U16 Falcons' },
            { label: t('athletes.info.dateOfBirth'), value: '' },
            { label: t('athletes.info.branch'), value: 'The branch by the river, new grounds' },
          ]}
        />
      </RowCard>
      <RowCard accessibilityLabel="ليلى نبيل عبد الرحمن" accent={colors.gold} onPress={nothing}>
        <PersonIdentity name="ليلى نبيل عبد الرحمن" compact size={36} />
      </RowCard>
      <RowCard
        accessibilityLabel="Nour"
        footer={
          <PrimaryAction
            tone="ghost"
            icon="how_to_reg"
            label={t('crm.bookings.checkInCta')}
            onPress={nothing}
          />
        }
      >
        <Text>Nour</Text>
      </RowCard>
      <RowCard
        accessibilityLabel="Karim"
        onLongPress={nothing}
        aside={<IconButton icon="edit" label={t('common.edit')} onPress={nothing} />}
      >
        <Text>Karim</Text>
      </RowCard>
    </>
  );
}

/**
 * Shows the chips alone, a picker and chips together on one line, and pickers in a wrapping row.
 * The last picker has no options and a query that has failed, so it shows what is left when its
 * choices can't be loaded.
 */
function Filters() {
  const { t } = useTranslation();
  // Holds the chosen chip's value, with '' standing for all. Both sets of chips use it: the second
  // has only the 'all' chip, which is therefore chosen only while this is '', and pressing it also
  // clears the first set.
  const [chip, setChip] = useState('');
  // An id is a position in `options`, so 2 starts with the third entry, the sports label. Since 0
  // is a real id, only `null` can mean that nothing is chosen.
  const [sport, setSport] = useState<number | null>(2);
  // Shared by two pickers, so a team chosen in one also shows in the other. It starts at `null`,
  // with no team chosen.
  const [team, setTeam] = useState<number | null>(null);
  // These labels serve as the chips' values as well as their texts, so they have to differ from
  // one another and from ''.
  const names = [
    t('sports.teams'),
    t('athletes.tab.players'),
    t('nav.sports'),
    t('nav.schedule'),
    t('nav.more'),
  ];
  // Adds one long sentence to the five names, to show how a picker copes with a wide option. Ids
  // follow the order, from 0 to 5, so moving an entry changes what a starting id points to.
  const options = [...names, t('errors.crashBody')].map((label, id) => ({ id, label }));
  return (
    <>
      <FilterChips
        value={chip}
        onChange={setChip}
        options={[
          { value: '', label: t('common.all') },
          ...names.map((label) => ({ value: label, label, icon: 'groups' as const })),
        ]}
      />
      <FilterLine>
        <FilterPicker
          label={t('sports.teams')}
          allLabel={t('common.all')}
          value={team}
          onChange={setTeam}
          options={options}
        />
        <FilterChips value={chip} onChange={setChip} options={[{ value: '', label: t('common.all') }]} />
      </FilterLine>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
        <FilterPicker
          label={t('nav.sports')}
          allLabel={t('common.all')}
          icon="sports_soccer"
          value={sport}
          onChange={setSport}
          options={options}
        />
        <FilterPicker
          label={t('sports.teams')}
          allLabel={t('common.all')}
          value={team}
          onChange={setTeam}
          options={options}
        />
        <FilterPicker
          label={t('sports.branch')}
          allLabel={t('common.all')}
          value={null}
          onChange={nothing}
          options={[]}
          query={{ isLoading: false, isError: true, error: new ApiError('', 0, null), refetch: nothing }}
        />
      </View>
    </>
  );
}

/**
 * `render` is a function, so a piece's elements are made only when it is called. Groups with hooks
 * are returned as component elements, which gives each its own state.
 */
export const pieces: GalleryPiece[] = [
  { name: 'ModuleHero', render: () => <Heroes /> },
  { name: 'SectionHead', render: () => <Headings /> },
  { name: 'CountTile', render: () => <Tiles /> },
  {
    name: 'Legend',
    // Written in place, since it has no state and needs no component of its own. Two entries are
    // marked by a colour and the third brings its own mark, a star icon.
    render: () => (
      <Legend
        entries={[
          { label: 'Open', color: colors.green },
          { label: 'Partly booked', color: colors.gold },
          { label: 'Starred', mark: <Icon name="star" size={14} color={colors.accentInk} /> },
        ]}
      />
    ),
  },
  { name: 'FactGrid', render: () => <FactCards /> },
  { name: 'RowCard', render: () => <Rows /> },
  { name: 'FilterPicker', render: () => <Filters /> },
];
