import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { JsonRecord } from '@/core/server/readers';
import { unpaged } from '@/data/shared/readers';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Card, Eyebrow, Picture, Pill, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { FactRows } from '../parts/FactRows';
import { useFieldLabel, Value } from './Value';
import { isNest, isRecord, partsOf, scalarText } from './values';
import type { Nest, Parts } from './values';

/** How deep records may lie in records before they are only counted. */
const DEEPEST = 2;

/** Whatever the server says, in a form that can be read: for what each club fills in its own way. */
export function AutoData({ value }: { value: unknown }) {
  const content = unpaged(value);
  return isNest(content) ? <Nested value={content} depth={0} /> : <Value value={content} />;
}

function Nested({ value, depth }: { value: Nest; depth: number }) {
  if (Array.isArray(value)) return <List list={value} depth={depth} />;
  const parts = partsOf(value, false);
  return (
    <>
      {(parts.image !== '' || parts.fields.length > 0) && (
        <Card padding={14}>
          {parts.image !== '' && <Picture source={parts.image} contentFit="cover" style={styles.picture} />}
          <Fields fields={parts.fields} />
        </Card>
      )}
      <Inner parts={parts} depth={depth} />
    </>
  );
}

function List({ list, depth }: { list: unknown[]; depth: number }) {
  if (list.length === 0) return <Value value="" />;
  if (!list.some(isNest)) {
    return (
      <View style={styles.pills}>
        {list.map((entry, index) =>
          typeof entry === 'boolean' ? (
            <Value key={index} value={entry} />
          ) : (
            <Pill
              key={index}
              label={scalarText(entry) || '—'}
              color={colors.brandInk}
              background={colors.tintNavy}
            />
          ),
        )}
      </View>
    );
  }
  return list.map((entry, index) => (
    <Card key={index} padding={14} style={styles.item}>
      {isRecord(entry) ? (
        <Item record={entry} depth={depth} />
      ) : (
        <Value value={Array.isArray(entry) ? String(entry) : entry} />
      )}
    </Card>
  ));
}

function Item({ record, depth }: { record: JsonRecord; depth: number }) {
  const parts = partsOf(record, true);
  const { title, image, fields } = parts;
  return (
    <>
      {(title !== '' || image !== '') && (
        <View style={styles.head}>
          {image !== '' && <Avatar initials="" uri={image} size={38} />}
          <Text weight="extrabold" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      <Fields fields={fields} />
      {depth < DEEPEST && <Inner parts={parts} depth={depth} />}
    </>
  );
}

function Inner({ parts, depth }: { parts: Parts; depth: number }): ReactNode {
  const { t } = useTranslation();
  const labelOf = useFieldLabel();
  return parts.nested.map(([key, value]) => (
    <View key={key} style={styles.inner}>
      <Eyebrow label={labelOf(key)}>
        {Array.isArray(value) && <TonePill tone="neutral" label={value.length} />}
      </Eyebrow>
      {depth < DEEPEST ? (
        <Nested value={value} depth={depth + 1} />
      ) : (
        <Card padding={14}>
          {isRecord(value) ? (
            <Fields fields={Object.entries(value).filter(([, member]) => !isNest(member))} />
          ) : (
            <Text size="small">{t('athletes.autoData.itemsCount', { count: value.length })}</Text>
          )}
        </Card>
      )}
    </View>
  ));
}

function Fields({ fields }: Pick<Parts, 'fields'>) {
  const labelOf = useFieldLabel();
  return (
    <FactRows
      rows={fields.map(([key, value]) => ({
        key,
        label: labelOf(key),
        value: <Value value={value} label={labelOf(key)} />,
      }))}
    />
  );
}

const styles = themedStyleSheet(() => ({
  picture: { width: '100%', height: 150, marginBottom: 8, borderRadius: radius.lg },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  inner: { gap: 10, marginTop: 4 },
}));
