/*
 * Puts a button on the page for each kind of sheet and shows under it what was chosen inside.
 * `Opener` owns the open state and the reported text, and passes them to its sheet as the three
 * props of `Opened`; the sheet calls `say` to report and `onClose` to be hidden. The sheet
 * components differ in what they fill in, and share the sample rows from `useFacts` where they
 * show details. A sheet stays mounted while hidden, so state held in its component outlives
 * closing.
 */
import { useState } from 'react';
import type { ComponentType } from 'react';
import { Pressable } from 'react-native';

import type { GalleryPiece } from '@/gallery/registry';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { FormTextInput } from '@/ui/form/field/FormTextInput';
import { ActionMenu } from '@/ui/sheet/ActionMenu';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { DetailGrid, DetailRow } from '@/ui/sheet/DetailRow';
import { DetailSheet } from '@/ui/sheet/DetailSheet';
import { LocationPickerMap } from '@/ui/sheet/LocationPickerMap';
import { OverlayNote } from '@/ui/sheet/OverlayNote';
import { OverlaySection } from '@/ui/sheet/OverlaySection';
import { Card } from '@/ui/surface/Card';

/**
 * The contract between `Opener` and any sheet it can show. A sheet doesn't hide itself: it calls
 * `onClose` and waits for `visible` to come back false.
 */
interface Opened {
  visible: boolean;
  onClose: () => void;
  say: (text: string) => void;
}

/** A button that opens a sheet, and a line that tells what was chosen in it. */
function Opener({ label, sheet: Sheet }: { label: string; sheet: ComponentType<Opened> }) {
  // Held per `Opener`, so opening one sheet leaves the others as they are.
  const [visible, setVisible] = useState(false);
  // Empty until the first report, which keeps the line out of the card. It isn't cleared on
  // opening, so the last choice stays readable until another replaces it.
  const [said, say] = useState('');
  return (
    <Card padding={0}>
      <Pressable accessibilityRole="button" onPress={() => setVisible(true)} style={{ padding: 16 }}>
        <Text weight="bold" color={colors.brandInk}>
          {label}
        </Text>
      </Pressable>
      {said ? <Text style={{ padding: 16, paddingTop: 0 }}>{said}</Text> : null}
      <Sheet visible={visible} onClose={() => setVisible(false)} say={say} />
    </Card>
  );
}

/**
 * A hook, because it calls `useTranslation`. The sheets call it inside their JSX, which is fine as
 * long as that spot is reached on every render; don't move it behind a condition. The `as const`
 * keeps the tone a literal type instead of a plain string.
 */
function useFacts() {
  const { t } = useTranslation();
  return [
    { label: t('common.name'), value: t('common.yes') },
    { label: t('common.date'), value: '2026-03-05' },
    { label: t('common.status'), value: t('common.inactive'), tone: 'negative' as const },
    { label: t('time.period'), value: '18:30' },
  ];
}

/**
 * The fullest sheet, with every header part, four actions and a section that counts 0. The
 * handlers only report and never call `onClose`, so closing after a press is up to `DetailSheet`,
 * and `keepOpen` marks the one action that should leave it open.
 */
function Record({ visible, onClose, say }: Opened) {
  const { t } = useTranslation();
  return (
    <DetailSheet
      visible={visible}
      onClose={onClose}
      eyebrow={t('medical.examReport.roster')}
      icon="medical_services"
      title={t('medical.examReport.documentTitle')}
      subtitle={t('medical.examReport.verificationNote')}
      status={{ label: t('medical.examReport.verification.pending_review'), tone: 'warning' }}
      actions={[
        { label: 'Keep open', tone: 'ghost', keepOpen: true, onPress: () => say('kept open') },
        { label: t('common.delete'), tone: 'danger', icon: 'delete', onPress: () => say('deleted') },
        { label: t('common.confirm'), tone: 'gold', icon: 'check', onPress: () => say('approved') },
        { label: t('common.saveShort'), disabled: true, onPress: () => say('saved') },
      ]}
    >
      <DetailGrid items={useFacts()} />
      <DetailRow
        label={t('medical.examReport.analysis')}
        value={t('medical.examReport.mostMissingNote')}
        icon="notes"
      />
      <OverlaySection icon="attachment" title={t('medical.examReport.reviewTrail')} count={0} />
      <OverlayNote icon="info">{t('medical.examReport.sensitiveHidden')}</OverlayNote>
    </DetailSheet>
  );
}

/**
 * The same sheet with nothing but a title and rows. It takes no `say`, so no line appears under
 * its button.
 */
function Plain({ visible, onClose }: Opened) {
  return (
    <DetailSheet visible={visible} onClose={onClose} title="Court 5">
      <DetailGrid items={useFacts()} />
    </DetailSheet>
  );
}

/** Covers the screen, with an arrow back or a cross. */
const covering = (fullScreen: true | 'cross') =>
  function Covering({ visible, onClose }: Opened) {
    // Hooks are allowed here because the inner function is a component in its own right;
    // `covering` itself runs outside React and must not call any.
    const { t } = useTranslation();
    return (
      <DetailSheet
        visible={visible}
        onClose={onClose}
        fullScreen={fullScreen}
        eyebrow={t('medical.examReport.roster')}
        title="Omar Hassan"
        tags={['Football', t('common.active')]}
      >
        <DetailGrid items={useFacts()} />
      </DetailSheet>
    );
  };
/**
 * Made once at module level. Calling `covering` during a render would give a new component type
 * each time, and React would unmount the sheet and mount it afresh.
 */
const WithArrow = covering(true);
const WithCross = covering('cross');

/**
 * Mixes plain, toned, disabled and subtitled rows, with the removal passed apart from the list as
 * `destructive`. As in `Record`, the handlers report and leave closing to the menu.
 */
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
          // Given although the row is disabled: "sent" under the button would show that a press
          // got through.
          onPress: () => say('sent'),
        },
        { label: 'Suspend', icon: 'block', tone: 'danger', onPress: () => say('suspended') },
      ]}
      destructive={{ label: 'Remove from the team', onPress: () => say('removed') }}
    />
  );
}

/**
 * The text lives here and not inside `BottomSheet`, so a half-written comment is still there when
 * the sheet opens again.
 */
function Comment({ visible, onClose }: Opened) {
  const [text, setText] = useState('');
  return (
    <BottomSheet visible={visible} onClose={onClose} label="Comment">
      <Text weight="extrabold" size="title">
        Comment
      </Text>
      <FormTextInput label="Your comment" value={text} onChangeText={setText} />
    </BottomSheet>
  );
}

/** Gives way to the next sheet without waiting until it has left. */
function GivesWay({ visible, onClose, say }: Opened) {
  // Separate from `visible`, which belongs to `Opener` and turns false as soon as the first sheet
  // gives way.
  const [commenting, setCommenting] = useState(false);
  // React batches both updates of one press, so a single render hides the rating and shows the
  // comment. `Comment` sits beside the first sheet and not within it, so it doesn't go away with
  // it. Closing the comment leaves both sheets hidden.
  const goOn = () => {
    onClose();
    setCommenting(true);
  };
  return (
    <>
      <BottomSheet visible={visible} onClose={onClose} label="Rating">
        <Pressable accessibilityRole="button" onPress={goOn}>
          <Text weight="bold">Add a comment</Text>
        </Pressable>
      </BottomSheet>
      <Comment visible={commenting} onClose={() => setCommenting(false)} say={say} />
    </>
  );
}

function Place({ visible, onClose, say }: Opened) {
  return (
    <LocationPickerMap
      visible={visible}
      onClose={onClose}
      onConfirm={({ lat, lng }) => {
        // Reports the point as text, such as "30.05, 31.2" for lat 30.05 and lng 31.2.
        say(`${lat}, ${lng}`);
        // Confirming hides the map from here, unlike the menu and detail sheets, whose handlers
        // don't call `onClose`.
        onClose();
      }}
    />
  );
}

/**
 * One piece holds all the openers. Sheets are passed as component types, not elements, because
 * `Opener` has to supply their props itself.
 */
export const pieces: GalleryPiece[] = [
  {
    name: 'Sheets',
    render: () => (
      <>
        <Opener label="DetailSheet" sheet={Record} />
        <Opener label="Short DetailSheet" sheet={Plain} />
        <Opener label="DetailSheet over the screen" sheet={WithArrow} />
        <Opener label="DetailSheet with a cross" sheet={WithCross} />
        <Opener label="ActionMenu" sheet={Menu} />
        <Opener label="BottomSheet with a field" sheet={Comment} />
        <Opener label="One sheet after another" sheet={GivesWay} />
        <Opener label="LocationPickerMap" sheet={Place} />
      </>
    ),
  },
];
