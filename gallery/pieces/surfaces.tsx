/*
 * Lays out the basic building blocks: text, icons, pills, chips, tabs, cards, filters and profile
 * headers, each in several variants side by side. Texts, sizes, weights and icons are read from
 * the theme's and the components' own tables, so an entry added there turns up here by itself.
 * Longer translated sentences are put where a short label is usual, to show wrapping and cutting
 * off. State is kept per group, and where several controls share one value, a press in one moves
 * the others too.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, displayFonts } from '@/theme';
import { glyphs } from '@/ui/base/glyphs';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text, textSizes } from '@/ui/base/Text';
import type { TextSize, TextWeight } from '@/ui/base/Text';
import { SearchBar } from '@/ui/dashboard/SearchBar';
import { FieldPair } from '@/ui/form/field/FieldPair';
import { FilterSelect } from '@/ui/form/select/FilterSelect';
import { TonePill } from '@/ui/module/TonePill';
import { Card } from '@/ui/surface/Card';
import { Chip } from '@/ui/surface/Chip';
import { DashedRing } from '@/ui/surface/DashedRing';
import { FilterCard } from '@/ui/surface/FilterCard';
import { FilterPanel } from '@/ui/surface/FilterPanel';
import { HeroGlow } from '@/ui/surface/Glow';
import { IconChip } from '@/ui/surface/IconChip';
import { CardButtons, PeopleCard } from '@/ui/surface/PeopleCard';
import { PersonHero } from '@/ui/surface/PersonHero';
import { Pill } from '@/ui/surface/Pill';
import { ProfileHeroCard } from '@/ui/surface/ProfileHeroCard';
import { SegmentedControl } from '@/ui/surface/SegmentedControl';
import { TabStrip } from '@/ui/surface/TabStrip';

import type { GalleryPiece } from '../registry';

/** What clubs write into one line: names, ages, numbers and whole sentences of either language. */
const MIXED = [
  'Omar Hassan · تحت 14',
  'عمر حسن (U14)',
  'Great session!',
  'حصة ممتازة!',
  '+20 100 123 4567',
  '10/12',
  '-5 °C',
];

/**
 * Three passes: the mixed-language lines, one line per entry of `textSizes`, and one card per
 * weight in `displayFonts`. `Object.keys` is typed as plain strings, hence the casts to the key
 * types. The lines of `MIXED` serve as React keys, so they have to stay different from one
 * another.
 */
function Texts() {
  const { t } = useTranslation();
  return (
    <>
      <Card>
        {MIXED.map((text) => (
          <Text key={text}>{text}</Text>
        ))}
      </Card>
      <Card>
        {(Object.keys(textSizes) as TextSize[]).map((size) => (
          <Text key={size} size={size}>
            {size} · {t('sports.teams')}
          </Text>
        ))}
      </Card>
      {(Object.keys(displayFonts) as TextWeight[]).map((weight) => (
        <Card key={weight}>
          <Text weight={weight} size="heading">
            {t('errors.loadFailedTitle')}
          </Text>
          <Text weight={weight}>{t('errors.crashBody')}</Text>
          <Text weight={weight} family="display" size="title" color={colors.brandInk}>
            {t('sports.teams')} 24:15
          </Text>
          <Text weight={weight} align="end" size="small" color={colors.muted}>
            {t('common.viewDetails')}
          </Text>
        </Card>
      ))}
    </>
  );
}

/**
 * Draws every name in `glyphs`, so a missing or misdrawn glyph shows up as a gap or an odd shape
 * in the grid.
 */
function Icons() {
  return (
    <Card style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 14 }}>
      {(Object.keys(glyphs) as IconName[]).map((name) => (
        <Icon key={name} name={name} />
      ))}
    </Card>
  );
}

/**
 * The same label comes with and without a dot, so the two can be compared directly. The last icon
 * chip is a circle because its `rounded` of 24 is half its size of 48.
 */
function Pills() {
  const { t } = useTranslation();
  // A whole sentence, used in the pill limited to one line to show how a label that is too long
  // gets cut.
  const long = t('errors.crashBody');
  return (
    <Card style={{ gap: 10 }}>
      <Pill label={t('common.active')} color={colors.greenDeep} background={colors.tintGreen} />
      <Pill
        label={t('common.active')}
        color={colors.greenDeep}
        background={colors.tintGreen}
        dotColor={colors.green}
      />
      <Pill label={t('common.expired')} color={colors.red} background={colors.tintRed} icon="event_busy" />
      <Pill
        label={long}
        color={colors.brandInk}
        background={colors.tintNeutral}
        icon="info"
        numberOfLines={1}
      />
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <IconChip name="groups" background={colors.tintBlue} color={colors.blueDeep} />
        <IconChip name="emoji_events" background={colors.tintGold} color={colors.accentInk} size={44} />
        <IconChip
          name="medical_services"
          background={colors.tintRed}
          color={colors.red}
          size={48}
          rounded={24}
        />
      </View>
    </Card>
  );
}

function Segments() {
  const { t } = useTranslation();
  // Shared by the first four controls. Choosing "d" in a six-part one leaves those with two or
  // three parts without a match, so they show how a value outside their items looks. The last
  // control has the fixed value "none": pressing it moves the others and never itself.
  const [value, setValue] = useState('a');
  const names = [
    t('common.active'),
    t('common.expired'),
    t('common.all'),
    t('common.viewDetails'),
    t('common.selectAll'),
    t('common.changePhoto'),
  ];
  // Keys are single letters by position, "a" for the first name to "f" for the sixth. A seventh
  // name would get the empty key, and an eighth would share it, so lengthen the letters along with
  // `names`.
  const items = names.map((label, index) => ({ key: 'abcdef'[index] ?? '', label }));
  return (
    <>
      <SegmentedControl items={items.slice(0, 2)} value={value} onChange={setValue} />
      <SegmentedControl items={items} value={value} onChange={setValue} />
      <SegmentedControl scrollable items={items} value={value} onChange={setValue} />
      <SegmentedControl scrollable items={items.slice(0, 3)} value={value} onChange={setValue} />
      <SegmentedControl items={items.slice(0, 3)} value="none" onChange={setValue} />
    </>
  );
}

/**
 * The names serve as both icon and tab key, so none may appear twice. The `as const` keeps them
 * literal, as the icon type requires.
 */
const TAB_ICONS = ['insights', 'calendar_month', 'grid_on', 'groups', 'star', 'schedule'] as const;

/**
 * The second strip has nothing chosen and stays that way, since its `shown` is fixed at undefined.
 * Its two tabs also exist in the first strip, so pressing one there moves the choice in the first.
 */
function Tabs() {
  const { t } = useTranslation();
  // Starts on the fifth tab rather than the first, so the strip has to deal with a choice away
  // from its start.
  const [shown, setShown] = useState('star');
  const words = [t('common.active'), t('common.viewDetails'), t('common.selectAll')];
  // Three words go round six tabs: index 4, "star", gets `words[1]`. Labels therefore repeat,
  // which does no harm because the keys come from the icons.
  const tabs = TAB_ICONS.map((icon, index) => ({ key: icon, icon, label: words[index % 3] ?? '' }));
  return (
    <>
      <TabStrip tabs={tabs} shown={shown} onChoose={setShown} />
      <TabStrip tabs={tabs.slice(0, 2)} shown={undefined} onChoose={setShown} />
    </>
  );
}

/**
 * Three cards: marked, fully filled with details, actions and children, and one whose `onOpen` is
 * undefined and so has nothing to open.
 */
function People() {
  const { t } = useTranslation();
  const nothing = () => {};
  const person = { name: 'Nour El-Din Abdelrahman Mostafa', imageUrl: null };
  return (
    <>
      <PeopleCard person={person} onOpen={nothing} marked />
      <PeopleCard
        lifted
        person={{ ...person, name: 'ليلى نبيل' }}
        onOpen={nothing}
        color={colors.purple}
        details={<Pill label={t('sports.teams')} background={colors.tintBlue} color={colors.blueDeep} />}
        actions={
          <CardButtons>
            <IconButton icon="star" label={t('common.select')} onPress={nothing} />
            <IconButton icon="more_vert" label={t('common.viewDetails')} onPress={nothing} />
          </CardButtons>
        }
      >
        <Text size="small">{t('errors.crashBody')}</Text>
      </PeopleCard>
      <PeopleCard person={person} onOpen={undefined} />
    </>
  );
}

/**
 * Sets filter cards with counts of 0, 3 and 120 above a panel of real filter fields. The third
 * card has no content and a sentence for a title, which makes the title and the large count
 * compete for room.
 */
function Filters() {
  const { t } = useTranslation();
  // Belongs to the second card. Clearing takes it from 3 to 0, and nothing here raises it again
  // until the piece is mounted anew.
  const [count, setCount] = useState(3);
  // Undefined until a team is chosen. The other select is fixed at "none", which is the id of its
  // one choice and not a sign that nothing is chosen.
  const [team, chooseTeam] = useState<string>();
  return (
    <>
      <FilterCard title={t('common.filter')} count={0} onClear={() => {}}>
        <Text>{t('common.none')}</Text>
      </FilterCard>
      <FilterCard title={t('common.filter')} count={count} onClear={() => setCount(0)} defaultOpen>
        <Text>{t('errors.crashBody')}</Text>
      </FilterCard>
      <FilterCard title={t('errors.crashBody')} count={120} onClear={() => {}} />
      <FilterPanel title={t('common.filter')} hint={t('errors.crashBody')}>
        <SearchBar placeholder={t('common.search')} value="" onChangeText={() => {}} />
        <FieldPair>
          <FilterSelect
            label={t('sports.teams')}
            allLabel={t('common.all')}
            choices={[{ id: 'one', name: t('errors.crashBody') }]}
            value={team}
            onChange={chooseTeam}
          />
          <FilterSelect
            label={t('common.filter')}
            allLabel={t('common.all')}
            choices={[{ id: 'none', name: t('common.none') }]}
            value="none"
            onChange={() => {}}
          />
        </FieldPair>
      </FilterPanel>
    </>
  );
}

/**
 * The ring and the box around it are both 84, and the box centres its content, so the ring
 * encloses the icon; change the two sizes together. The card with the glow has a fixed height and
 * hides what overflows, which keeps the glow within its edges.
 */
function Heroes() {
  const { t } = useTranslation();
  return (
    <>
      <ProfileHeroCard style={{ padding: 20, gap: 12, alignItems: 'center' }}>
        <View style={{ width: 84, height: 84, alignItems: 'center', justifyContent: 'center' }}>
          <DashedRing size={84} />
          <Icon name="person" size={40} color={colors.onBrand} />
        </View>
        <Text family="display" weight="bold" size={20} color={colors.onBrand}>
          {t('sports.teams')}
        </Text>
        <Text color={colors.onBrandMuted} align="center">
          {t('errors.crashBody')}
        </Text>
      </ProfileHeroCard>
      <PersonHero
        name="عمر حسن"
        pills={<TonePill dot tone="positive" label={t('common.active')} />}
        action={<IconButton icon="edit" label={t('common.edit')} onPress={() => {}} color={colors.gold} />}
      />
      <Card style={{ height: 170, overflow: 'hidden' }}>
        <HeroGlow />
      </Card>
      <Card lifted>
        <Text>lifted</Text>
      </Card>
      <Card bordered={false}>
        <Text>bordered: false</Text>
      </Card>
    </>
  );
}

/**
 * One label in five forms, so that the differences come from the flags alone: plain, with icon and
 * count, chosen, invalid and disabled. The row wraps, so narrow screens show them all.
 */
function Chips() {
  const { t } = useTranslation();
  const label = t('sports.teams');
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Chip label={label} />
      <Chip label={label} icon="groups" count={12} />
      <Chip chosen label={label} icon="groups" count={12} endIcon="expand_more" />
      <Chip invalid label={label} endIcon="close" />
      <Chip disabled label={label} />
    </View>
  );
}

/**
 * Names here are those of the parts shown, not of the local components: `Heroes`, for one, is
 * listed as "Card" because it also holds the plain card variants.
 */
export const pieces: GalleryPiece[] = [
  { name: 'Text', render: () => <Texts /> },
  { name: 'Icon', render: () => <Icons /> },
  { name: 'Pill', render: () => <Pills /> },
  { name: 'Chip', render: () => <Chips /> },
  { name: 'SegmentedControl', render: () => <Segments /> },
  { name: 'TabStrip', render: () => <Tabs /> },
  { name: 'PeopleCard', render: () => <People /> },
  { name: 'FilterCard', render: () => <Filters /> },
  { name: 'Card', render: () => <Heroes /> },
];
