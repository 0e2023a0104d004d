import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import { PhotoButton } from '@/ui/media/PhotoButton';
import { PhotoViewer } from '@/ui/media/PhotoViewer';
import { Pending } from '@/ui/state/Pending';

import { ProfileHeroCard } from './ProfileHeroCard';

interface Props {
  name: string;
  /** Under the name. */
  detail?: string;
  detailIcon?: IconName;
  photoUrl?: string | null;
  /** In place of the photo, where more can be done than to see it large. */
  photo?: ReactNode;
  loading?: boolean;
  /** What is to be known of the person first. */
  pills: ReactNode;
  /** A button in the corner. */
  action?: ReactNode;
}

/** Whose screen it is. */
export function PersonHero({
  name,
  detail,
  detailIcon,
  photoUrl,
  photo,
  loading = false,
  pills,
  action,
}: Props) {
  const { t } = useTranslation();
  return (
    <ProfileHeroCard style={styles.card}>
      {photo ?? <HeroPhoto name={name} uri={photoUrl} />}
      <Pending when={loading} tone="brand" width={170} height={22} label={t('common.loading')}>
        <Text
          accessibilityRole="header"
          align="center"
          size="heading"
          weight="extrabold"
          color={colors.onBrand}
        >
          {name || '—'}
        </Text>
      </Pending>
      {detail && (
        <View style={styles.detail}>
          {detailIcon && <Icon name={detailIcon} size={15} color={colors.gold} />}
          <Text
            align="center"
            size="small"
            weight="semibold"
            color={colors.onBrandMuted}
            style={styles.words}
          >
            {detail}
          </Text>
        </View>
      )}
      <View style={styles.pills}>{pills}</View>
      {action && <View style={styles.action}>{action}</View>}
    </ProfileHeroCard>
  );
}

/** It can be seen large. */
function HeroPhoto({ name, uri }: { name: string; uri?: string | null }) {
  const [enlarged, enlarge] = useState(false);
  return (
    <>
      <PhotoButton onPress={uri ? () => enlarge(true) : undefined}>
        <Avatar size={84} rounded={26} uri={uri} name={name} color={colors.brandFillStrong} />
      </PhotoButton>
      <PhotoViewer visible={enlarged} uri={uri} title={name} onClose={() => enlarge(false)} />
    </>
  );
}

const styles = themedStyleSheet(() => ({
  card: { alignItems: 'center', gap: 12, paddingVertical: 22, paddingHorizontal: 18 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: -10 },
  words: { flexShrink: 1 },
  // As high as they are, also while they are coming.
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 7, minHeight: 22 },
  action: { position: 'absolute', top: 12, end: 12 },
}));
