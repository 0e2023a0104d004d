import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Eyebrow, Page, Text } from '@/shell/uiKit';
import { useParams } from '@/shell/params';
import { themedStyleSheet } from '@/theme';
import { Button } from '@/ui/base/Button';

import { NewsPicture } from '../NewsPicture';
import { videoOpener } from './openVideo';

/** One place of the club's tour. */
export function AreaDetailScreen() {
  const { t } = useTranslation();
  const { title, description, image, videoUrl } = useParams('/discover-area');
  const watch = videoOpener(videoUrl);
  const name = title || t('discover.clubArea');
  return (
    <Page title={name} back withFloatingNav={false}>
      {image ? (
        <View style={styles.picture}>
          <NewsPicture image={image} />
        </View>
      ) : null}
      <Eyebrow label={t('club.areaEyebrow')} />
      <Text accessibilityRole="header" size="figure" weight="extrabold">
        {name}
      </Text>
      {description ? <Text style={styles.text}>{description}</Text> : null}
      {watch && <Button icon="play_arrow" label={t('discover.watchTour')} onPress={watch} />}
    </Page>
  );
}

const styles = themedStyleSheet((palette) => ({
  picture: { height: 220, overflow: 'hidden', borderRadius: 18, backgroundColor: palette.canvasAlt },
  text: { lineHeight: 23 },
}));
