import type { PlayerDocument } from '@/data/player-documents/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, fileExtension, IconButton } from '@/shell/uiKit';
import { colors } from '@/theme';

import { LinkChip } from '../parts/LinkChip';
import { TileHead } from '../parts/TileHead';

interface Props {
  document: PlayerDocument;
  onDelete: (document: PlayerDocument, name: string) => void;
}

export function DocumentCard({ document, onDelete }: Props) {
  const { t } = useTranslation();
  const { title, type, url, created, noId } = document;
  const name = title || t('athletes.documents.fallback');
  return (
    <Card lifted padding={12}>
      <TileHead
        // In "Contract #3.pdf" it begins no fragment, as it does in an address.
        {...kindOf(fileExtension(title.replaceAll('#', '') || url))}
        title={name}
        detail={inOneLine([type, longDate(created)])}
      >
        {url !== '' && <LinkChip label={t('athletes.documents.open')} about={name} url={url} />}
        {!noId && (
          <IconButton
            icon="delete"
            label={t('athletes.documents.deleteA11y', { name })}
            onPress={() => onDelete(document, name)}
            size={34}
            color={colors.red}
            background={colors.tintRed}
          />
        )}
      </TileHead>
    </Card>
  );
}

function kindOf(extension: string) {
  switch (extension) {
    case 'png':
    case 'jpg':
    case 'jpeg':
    case 'gif':
    case 'webp':
      return { icon: 'image', color: colors.blueDeep, background: colors.tintBlue } as const;
    case 'pdf':
      return { icon: 'picture_as_pdf', color: colors.accentInk, background: colors.tintGold } as const;
    case 'xls':
    case 'xlsx':
    case 'csv':
      return { icon: 'table_chart', color: colors.green, background: colors.tintGreen } as const;
    case 'doc':
    case 'docx':
      return { icon: 'description' } as const;
    default:
      return { icon: 'insert_drive_file' } as const;
  }
}
