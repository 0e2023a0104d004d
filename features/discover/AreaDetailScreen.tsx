import { View } from 'react-native';

import { recordAmong } from '@/data/shared/rows';
import { NewsPicture } from '@/features/news/shared/NewsPicture';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/shell/params';
import { Button, EmptyState, Eyebrow, Page, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { videoOpener } from './openVideo';
import { clubTour, tourVideo } from './tour';

/** One place of the club's tour. */
export function AreaDetailScreen() {
  const { t } = useTranslation();
  const stop = recordAmong(clubTour.stops, useParams('/discover-area').id);
  const watch = videoOpener(tourVideo);
  return (
    <Page title={stop?.title ?? t('discover.clubArea')} back withFloatingNav={false}>
      {stop ? (
        <>
          {stop.image ? (
            <View style={styles.picture}>
              <NewsPicture image={stop.image} />
            </View>
          ) : null}
          <Eyebrow label={t('club.areaEyebrow')} />
          <Text accessibilityRole="header" size="figure" weight="extrabold">
            {stop.title}
          </Text>
          {stop.description ? <Text style={styles.text}>{stop.description}</Text> : null}
          {watch && <Button icon="play_arrow" label={t('discover.watchTour')} onPress={watch} />}
        </>
      ) : (
        <EmptyState icon="stadium" title={t('failures.gone')} />
      )}
    </Page>
  );
}

const styles = themedStyleSheet((palette) => ({
  picture: { height: 220, overflow: 'hidden', borderRadius: 18, backgroundColor: palette.canvasAlt },
  text: { lineHeight: 23 },
}));
