import { StyleSheet, View } from 'react-native';

import type { CertificateDetail } from '@/data/certificates/records';
import { useClubConfiguration } from '@/data/club/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Icon, Picture, Pill, Text } from '@/shell/uiKit';
import { brandAssets, colors, radius, themedStyleSheet } from '@/theme';

import { kindOf } from './sharedText';

/** What is written on a certificate, in its golden frame. */
export function Paper({ certificate }: { certificate: CertificateDetail }) {
  const { t } = useTranslation();
  const { data: club } = useClubConfiguration();
  const { athlete, description, sport, team, category, dateAwarded } = certificate;
  const facts = [sport, team, category].filter(Boolean);
  return (
    <View style={styles.sheet}>
      <View style={styles.frame}>
        <Picture source={brandAssets.crest} contentFit="contain" style={styles.watermark} />
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.diamond, corner]} />
        ))}
        <Picture source={brandAssets.crest} contentFit="contain" style={styles.crest} />
        <Text align="center" size="small" weight="extrabold" tracking={5} color={colors.brandInk}>
          MALTREVO
        </Text>
        <View style={styles.divider}>
          <View style={styles.rule} />
          <Icon name="military_tech" size={18} color={colors.gold} />
          <View style={styles.rule} />
        </View>
        <Text align="center" size="caption" weight="bold" tracking={2} color={colors.muted}>
          {t('certificate.of')}
        </Text>
        <Text align="center" accessibilityRole="header" size="heading" weight="extrabold" tracking={1}>
          {kindOf(certificate, t).toUpperCase()}
        </Text>
        <Text align="center" size="small" color={colors.muted} style={styles.presented}>
          {t('certificate.presentedTo')}
        </Text>
        <Text align="center" family="display" size="figure" weight="extrabold" color={colors.brandInk}>
          {athlete}
        </Text>
        <View style={[styles.rule, styles.underName]} />
        {description !== '' && (
          <Text align="center" size="small" color={colors.inkSoft}>
            {description}
          </Text>
        )}
        {facts.length > 0 && (
          <View style={styles.facts}>
            {facts.map((fact, index) => (
              <Pill key={index} label={fact} color={colors.accentInk} background={colors.tintGold} />
            ))}
          </View>
        )}
        <View style={styles.signatures}>
          <Signature label={t('certificate.dateAwarded')}>{longDate(dateAwarded) || '—'}</Signature>
          <Signature label={t('certificate.authorizedBy')}>{club?.name || 'Maltrevo'}</Signature>
        </View>
      </View>
      <View style={styles.seal}>
        <Icon name="verified" size={22} color={colors.navy} />
        <Text align="center" size="micro" weight="extrabold" color={colors.navy}>
          {t('certificate.verified')}
        </Text>
      </View>
    </View>
  );
}

const Signature = ({ label, children }: { label: string; children: string }) => (
  <View style={styles.signature}>
    <Text align="center" size="small" weight="bold">
      {children}
    </Text>
    <View style={styles.line} />
    <Text align="center" size="micro" weight="bold" color={colors.muted}>
      {label}
    </Text>
  </View>
);

const SEAL = 74;
const OUT = -5;
const CORNERS = [
  { top: OUT, start: OUT },
  { top: OUT, end: OUT },
  { bottom: OUT, start: OUT },
  { bottom: OUT, end: OUT },
];

const styles = themedStyleSheet((palette) => ({
  sheet: { alignItems: 'center', padding: 6 },
  frame: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 6,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: SEAL / 2 + 14,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.gold,
  },
  diamond: {
    position: 'absolute',
    width: 9,
    height: 9,
    backgroundColor: palette.gold,
    transform: [{ rotate: '45deg' }],
  },
  watermark: { ...StyleSheet.absoluteFill, margin: 40, opacity: 0.05 },
  crest: { width: 46, height: 46 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 4 },
  rule: { width: 44, height: 1.5, backgroundColor: palette.gold },
  presented: { marginTop: 8 },
  underName: { marginBottom: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: 6 },
  signatures: { alignSelf: 'stretch', flexDirection: 'row', gap: 18, marginTop: 18 },
  signature: { flex: 1, justifyContent: 'flex-end', gap: 5 },
  line: { height: 1, backgroundColor: palette.borderStrong },
  seal: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SEAL,
    height: SEAL,
    marginTop: -SEAL / 2,
    borderWidth: 3,
    borderColor: palette.surface,
    borderRadius: radius.pill,
    backgroundColor: palette.gold,
  },
}));
