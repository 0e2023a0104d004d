import { useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import type { GalleryPiece } from '@/gallery/registry';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { FormTextInput } from '@/ui/form/FormTextInput';
import { ActionMenu } from '@/ui/sheet/ActionMenu';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { DetailGrid, DetailRow } from '@/ui/sheet/DetailRow';
import { DetailSheet } from '@/ui/sheet/DetailSheet';
import { LocationPickerMap } from '@/ui/sheet/LocationPickerMap';
import { OverlayNote } from '@/ui/sheet/OverlayNote';
import { OverlaySection } from '@/ui/sheet/OverlaySection';
import { Card } from '@/ui/surface/Card';

interface Opened {
  visible: boolean;
  onClose: () => void;
  say: (text: string) => void;
}

/** A button that opens a sheet, and a line that tells what was chosen in it. */
function Opener({ label, sheet }: { label: string; sheet: (opened: Opened) => ReactNode }) {
  const [visible, setVisible] = useState(false);
  const [said, say] = useState('');
  return (
    <Card padding={0}>
      <Pressable accessibilityRole="button" onPress={() => setVisible(true)} style={{ padding: 16 }}>
        <Text weight="bold" color={colors.brandInk}>
          {label}
        </Text>
      </Pressable>
      {said ? <Text style={{ padding: 16, paddingTop: 0 }}>{said}</Text> : null}
      {sheet({ visible, onClose: () => setVisible(false), say })}
    </Card>
  );
}

const facts = [
  { label: 'Sport', value: 'Football' },
  { label: 'Age group', value: 'Under 14' },
  { label: 'Status', value: 'Overdue', tone: 'negative' as const },
  { label: 'Coach', value: 'Hossam El-Badry' },
];

function Record({ visible, onClose, say }: Opened) {
  return (
    <DetailSheet
      visible={visible}
      onClose={onClose}
      eyebrow="Medical report"
      icon="medical_services"
      title="Omar Hassan’s knee, third examination after the operation"
      subtitle="Dr Amira Saleh · 5 March 2026"
      status={{ label: 'Pending review' }}
      actions={[
        { label: 'Keep open', tone: 'ghost', keepOpen: true, onPress: () => say('kept open') },
        { label: 'Delete', tone: 'danger', icon: 'delete', onPress: () => say('deleted') },
        { label: 'Approve', tone: 'gold', icon: 'check', onPress: () => say('approved') },
        { label: 'Save', disabled: true, onPress: () => say('saved') },
      ]}
    >
      <DetailGrid items={facts} />
      <DetailRow label="Notes" value="No running for two weeks; swimming from Monday on." icon="notes" />
      <OverlaySection icon="attachment" title="Documents" count={0} />
      <OverlayNote icon="info">
        Only the medical staff and the athlete’s parents can see this report.
      </OverlayNote>
    </DetailSheet>
  );
}

function Plain({ visible, onClose }: Opened) {
  return (
    <DetailSheet visible={visible} onClose={onClose} title="Court 5">
      <DetailGrid items={facts} />
    </DetailSheet>
  );
}

function Menu({ visible, onClose, say }: Opened) {
  return (
    <ActionMenu
      visible={visible}
      onClose={onClose}
      title="Omar Hassan"
      subtitle="Under 14 · Football"
      subtitleIcon="groups"
      avatar={{ initials: 'OH' }}
      status={{ label: 'Active' }}
      actions={[
        { label: 'Open profile', icon: 'person', onPress: () => say('opened') },
        {
          label: 'Edit',
          icon: 'edit',
          tone: 'warning',
          subtitle: 'Name, team, photo',
          onPress: () => say('edited'),
        },
        {
          label: 'Send to the parents',
          icon: 'send',
          tone: 'info',
          disabled: true,
          onPress: () => say('sent'),
        },
        { label: 'Suspend', icon: 'block', tone: 'danger', onPress: () => say('suspended') },
      ]}
      destructive={{ label: 'Remove from the team', onPress: () => say('removed') }}
    />
  );
}

function Comment({ visible, onClose }: Opened) {
  const [text, setText] = useState('');
  return (
    <BottomSheet visible={visible} onClose={onClose} label="Comment">
      <Text weight="extrabold" size={16}>
        Comment
      </Text>
      <FormTextInput label="Your comment" value={text} onChangeText={setText} />
    </BottomSheet>
  );
}

function Place({ visible, onClose, say }: Opened) {
  return (
    <LocationPickerMap
      visible={visible}
      onClose={onClose}
      onConfirm={({ lat, lng }) => {
        say(`${lat}, ${lng}`);
        onClose();
      }}
    />
  );
}

export const pieces: GalleryPiece[] = [
  {
    name: 'Sheets',
    render: () => (
      <>
        <Opener label="DetailSheet" sheet={Record} />
        <Opener label="Short DetailSheet" sheet={Plain} />
        <Opener label="ActionMenu" sheet={Menu} />
        <Opener label="BottomSheet with a field" sheet={Comment} />
        <Opener label="LocationPickerMap" sheet={Place} />
      </>
    ),
  },
];
