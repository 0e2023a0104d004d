/*
 * Shows what the app displays while it waits, when something fails and when there is nothing to
 * show, along with alerts and media. Buttons start the passing states: alerts, timed writes and
 * the photo viewer; loaders, skeletons and error states are drawn straight from fixed props.
 * Delays come from `wait` and failures from errors made on the spot, so no server takes part. The
 * sound files are also built here, byte by byte, in `silence`.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { ApiError } from '@/core/server/api';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { DialogButton } from '@/ui/alerts/DialogButton';
import { Alert } from '@/ui/alerts/queue';
import { Text } from '@/ui/base/Text';
import { PhotoViewer } from '@/ui/media/PhotoViewer';
import { QrCode } from '@/ui/media/QrCode';
import { VoiceNotePlayer } from '@/ui/media/VoiceNotePlayer';
import { BrandLoader } from '@/ui/screen/BrandLoader';
import { BusySection } from '@/ui/screen/BusySection';
import { PullCrest } from '@/ui/screen/PullCrest';
import { EmptyState } from '@/ui/state/EmptyState';
import { ErrorBoundary } from '@/ui/state/ErrorBoundary';
import { ErrorState } from '@/ui/state/ErrorState';
import { FailureLine } from '@/ui/state/FailureLine';
import { QueryBoundary } from '@/ui/state/QueryBoundary';
import { Skeleton } from '@/ui/state/Skeleton';
import { SkeletonList } from '@/ui/state/SkeletonList';
import { SkeletonText } from '@/ui/state/SkeletonText';
import { Card } from '@/ui/surface/Card';

import type { GalleryPiece } from '../registry';

/**
 * Resolves after `time` milliseconds and never rejects; a failure has to be chained on, as
 * `failed` in `Writes` does.
 */
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * Five answers that, with delete and cancel added, make an alert of seven buttons.
 */
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/**
 * Covers alerts from a bare notice to more answers than fit in a row. "Question" raises its second
 * alert from within the answer to the first. "Three in a row" asks for all three in one go, before
 * any can be answered, and with `cancelable: false` on each.
 */
function Alerts() {
  const { t } = useTranslation();
  // The `as const` here and on `remove` keeps `style` a literal type; as a plain string it
  // wouldn't fit a button style union.
  const cancel = { text: t('common.cancel'), style: 'cancel' } as const;
  const remove = { text: t('common.delete'), style: 'destructive' } as const;
  // Twelve paragraphs, to make the message taller than a dialog can comfortably show.
  const long = Array.from({ length: 12 }, () => t('errors.crashBody')).join('\n');
  return (
    <>
      <DialogButton
        label="Notice"
        onPress={() => Alert.alert(t('errors.saveFailedTitle'), t('errors.offlineBody'))}
      />
      <DialogButton
        label="Question"
        onPress={() =>
          Alert.alert(t('errors.deleteFailedTitle'), t('errors.crashBody'), [
            cancel,
            { ...remove, onPress: () => Alert.alert(t('errors.deleteFailedTitle')) },
          ])
        }
      />
      <DialogButton
        label="Long"
        onPress={() => Alert.alert(t('errors.crashBody'), long, [{ text: t('common.save') }, remove, cancel])}
      />
      <DialogButton
        label="Many answers"
        onPress={() =>
          Alert.alert(t('common.selectAll'), long, [...WEEKDAYS.map((text) => ({ text })), remove, cancel])
        }
      />
      <DialogButton
        label="Three in a row"
        onPress={() =>
          ['1', '2', '3'].forEach((title) => Alert.alert(title, undefined, [], { cancelable: false }))
        }
      />
    </>
  );
}

function Loaders() {
  const { t } = useTranslation();
  // Starts busy, so the covered section is seen before anything is pressed.
  const [busy, setBusy] = useState(true);
  // A shared value, so moving it animates the crest without rendering this component again. The
  // button goes to whichever end is farther: from 0.6 the first press runs to 0, the next to 1. A
  // press halfway decides by the value at that moment, so at 0.3 it heads for 1 even if it was
  // falling.
  const pull = useSharedValue(0.6);
  return (
    <>
      <Card style={{ flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center' }}>
        <BrandLoader size={26} />
        <BrandLoader label={t('common.loading')} />
        <BrandLoader size={96} />
        <PullCrest progress={pull} />
      </Card>
      <DialogButton
        label="Pull"
        onPress={() => pull.set(withTiming(pull.get() > 0.5 ? 0 : 1, { duration: 900 }))}
      />
      <DialogButton label="Busy" onPress={() => setBusy(!busy)} />
      <BusySection busy={busy} label={t('common.loading')} reserveHeight>
        <EmptyState title={t('common.noResults')} />
      </BusySection>
    </>
  );
}

/**
 * The query given to `QueryBoundary` is a constant that stays loading, so the boundary needs no
 * children here.
 */
function Skeletons() {
  const { t } = useTranslation();
  return (
    <>
      <SkeletonList label={t('common.loading')} />
      <Card style={{ gap: 14 }}>
        <SkeletonText lines={3} size={20} />
        <Skeleton height={40} tone="brand" />
        <Skeleton width={120} height={10} />
      </Card>
      <QueryBoundary query={{ isLoading: true, isError: false }} loadingLabel={t('common.loading')} compact />
    </>
  );
}

/**
 * Retrying waits a second and a half and then leaves the same error in place, which shows the
 * retry's own busy state. The second `ErrorState` has no `onRetry` and brings its own title.
 */
function LoadStates() {
  const { t } = useTranslation();
  return (
    <>
      <ErrorState error={new ApiError('', 0, null)} onRetry={() => wait(1500)} />
      <ErrorState compact error={new ApiError('', 502, null)} title={t('errors.updateFailedTitle')} />
      <FailureLine error={new ApiError('', 0, null)} onRetry={() => wait(1500)} />
      <EmptyState title={t('common.noResults')} hint={t('errors.crashBody')} />
      <EmptyState compact icon="groups" title={t('common.noResults')} />
    </>
  );
}

/**
 * Starts three writes of 1.5 seconds and reads none of their results. React Query keeps `meta`
 * with the mutation, where code outside this component can find the labels, so what appears on
 * screen comes from there and not from this JSX.
 */
function Writes() {
  const { t } = useTranslation();
  const plain = useMutation({ mutationFn: () => wait(1500) });
  const done = useMutation({
    mutationFn: () => wait(1500),
    meta: { busyLabel: t('common.loading'), doneLabel: t('common.done') },
  });
  const failed = useMutation({
    // Waits before rejecting, so the busy state is seen first and the failure after it. The button
    // uses `mutate`, which doesn't pass the rejection on; `mutateAsync` would leave it unhandled.
    mutationFn: () => wait(1500).then(() => Promise.reject(new Error('refused'))),
    meta: { failLabel: t('errors.saveFailedTitle') },
  });
  return (
    <>
      <DialogButton label="Plain" onPress={() => plain.mutate()} />
      <DialogButton label="Done" onPress={() => done.mutate()} />
      <DialogButton label="Failed" onPress={() => failed.mutate()} />
    </>
  );
}

function Crash() {
  // Kept above the boundary so it survives the crash. `onReset` sets it to false, and the child
  // can then be drawn; if it stayed true, the child would throw again at once.
  const [broken, setBroken] = useState(true);
  return (
    <View style={{ height: 520 }}>
      <ErrorBoundary label="gallery" onReset={() => setBroken(false)}>
        <Fragile broken={broken} />
      </ErrorBoundary>
    </View>
  );
}

/**
 * A component of its own because an error boundary catches errors from components below it; thrown
 * in `Crash` itself, this one would pass it by.
 */
function Fragile({ broken }: { broken: boolean }) {
  if (broken) throw new Error('drawn to fail');
  return <Text color={colors.greenDeep}>Drawn again.</Text>;
}

/**
 * `PHOTO` is declared further down, which works because it is read during a render, after the
 * module has loaded. `silence` runs again on each render but returns an equal string for the same
 * length, so the players' `uri` doesn't change when the viewer opens. The middle player gets a
 * file name that leads nowhere.
 */
function Photos() {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const nothing = () => {};
  return (
    <>
      <DialogButton label="Photo" onPress={() => setOpen(true)} />
      <PhotoViewer
        visible={open}
        uri={PHOTO}
        title={t('common.currentPhoto')}
        onClose={() => setOpen(false)}
        actions={[
          { label: t('common.changePhoto'), icon: 'photo_camera', onPress: nothing, disabled: true },
          { label: t('common.removePhoto'), icon: 'delete', onPress: nothing, danger: true },
        ]}
      />
      <VoiceNotePlayer uri={silence(65.9)} />
      <VoiceNotePlayer uri="missing.m4a" />
      <VoiceNotePlayer uri={silence(5)} color="white" background="rgb(0, 90, 120)" />
    </>
  );
}

/**
 * Encoded because the colours contain "#", which would otherwise end the data and begin a
 * fragment. The drawing is 30 by 40, a portrait shape.
 */
const PHOTO =
  'data:image/svg+xml;utf8,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 40"><path fill="#37b" d="M0 0h30v40H0z"/><circle cx="15" cy="15" r="7" fill="#fdb"/><path fill="#245" d="M3 40a12 14 0 0 1 24 0z"/></svg>',
  );

/** A sound file of nothing, so long. */
function silence(seconds: number): string {
  // Samples per second. With one channel of 8 bits, a sample is one byte, so this is also the
  // number of bytes per second.
  const rate = 4000;
  // Counts samples and bytes alike. Rounding gives the header and the body the same whole number:
  // 65.9 seconds make 263600.
  const size = Math.round(seconds * rate);
  const header = new DataView(new ArrayBuffer(44));
  // Writes the chunk names at their places, with dots holding the room for numbers. It must run
  // first, since the calls below overwrite every dot; run later, it would wipe the numbers out.
  [...'RIFF....WAVEfmt ....................data'].forEach((letter, at) =>
    header.setUint8(at, letter.charCodeAt(0)),
  );
  // The length of what follows this field: the other 36 header bytes and the sound, so 20036 for
  // five seconds. `true` here and below asks for little-endian order, which WAV needs and
  // `DataView` doesn't use by default.
  header.setUint32(4, 36 + size, true);
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, rate, true);
  // Bytes per second, equal to the rate only while a sample takes one byte. A change to the
  // channels or the bits must also change this, the block size below and `size`.
  header.setUint32(28, rate, true);
  header.setUint16(32, 1, true);
  header.setUint16(34, 8, true);
  header.setUint32(40, size, true);
  // Unsigned 8-bit sound rests at 0x80, so repeating it gives silence. Only the 44 header bytes
  // are spread as arguments; spreading the whole sound could exceed the limit on arguments.
  const bytes = String.fromCharCode(...new Uint8Array(header.buffer)) + '\x80'.repeat(size);
  // `btoa` accepts characters up to 0xFF, which holds because each character here is one byte.
  return `data:audio/wav;base64,${btoa(bytes)}`;
}

/**
 * The QR code is the one piece drawn without a wrapper; its text mixes Arabic and Latin letters,
 * so it needs more than a plain ASCII encoding.
 */
export const pieces: GalleryPiece[] = [
  { name: 'Alert', render: () => <Alerts /> },
  { name: 'BrandLoader', render: () => <Loaders /> },
  { name: 'Skeleton', render: () => <Skeletons /> },
  { name: 'ErrorState', render: () => <LoadStates /> },
  { name: 'GlobalBusyIndicator', render: () => <Writes /> },
  { name: 'ErrorBoundary', render: () => <Crash /> },
  { name: 'PhotoViewer', render: () => <Photos /> },
  { name: 'QrCode', render: () => <QrCode text="نادي الضفة|Riverside" size={160} /> },
];
