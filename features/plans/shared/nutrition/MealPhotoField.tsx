import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert, FormField, IconButton, pickPhoto, Picture, PrimaryAction } from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  photo: PickedPhoto | null;
  onChange: (photo: PickedPhoto | null) => void;
}

/** A photo of the plate, taken now or before. */
export function MealPhotoField({ photo, onChange }: Props) {
  const { t } = useTranslation();
  const pick = async (camera: boolean) => {
    try {
      const picked = await pickPhoto({
        camera,
        permissionTitle: t('aiPlans.scan.permission'),
        permissionMessage: t(camera ? 'aiPlans.scan.cameraPermission' : 'aiPlans.scan.libraryPermission'),
      });
      if (picked) onChange(picked);
    } catch {
      Alert.alert(t('common.error'), t('common.tryAgain'));
    }
  };
  const source = { tone: 'ghost', style: styles.source } as const;
  return (
    <FormField label={t('aiPlans.scan.photo')}>
      {() =>
        photo ? (
          <View>
            <Picture source={photo.uri} contentFit="cover" style={styles.photo} />
            <IconButton
              icon="close"
              label={t('common.removePhoto')}
              onPress={() => onChange(null)}
              size={34}
              iconSize={19}
              color={colors.onBrand}
              background={colors.scrim}
              style={styles.remove}
            />
          </View>
        ) : (
          <View style={styles.sources}>
            <PrimaryAction
              {...source}
              icon="photo_camera"
              label={t('aiPlans.scan.take')}
              onPress={() => void pick(true)}
            />
            <PrimaryAction
              {...source}
              icon="photo_library"
              label={t('aiPlans.scan.choose')}
              onPress={() => void pick(false)}
            />
          </View>
        )
      }
    </FormField>
  );
}

const styles = themedStyleSheet((palette) => ({
  sources: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  source: { flexGrow: 1 },
  photo: { height: 190, borderRadius: radius.lg, backgroundColor: palette.tintNeutral },
  remove: { position: 'absolute', top: 12, end: 12 },
}));
