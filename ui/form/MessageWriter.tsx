import type { ReactNode } from 'react';
import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { Platform, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';

import { KitInput } from './field/KitInput';
import { useUnsent } from './useUnsent';

interface Props {
  /** What the line belongs to: its words wait there until they are sent. */
  place: string;
  send: (text: string) => Promise<unknown>;
  failTitle: string;
  /** In place of the dialog that says why it wasn't sent. */
  tell?: (title: string, failure: unknown) => void;
  /** The one before is still on its way, and the next must wait for it. */
  busy?: boolean;
  placeholder: string;
  label: string;
  sendLabel: string;
  /** Before the words: what else can be sent. */
  children?: ReactNode;
}

/** Elsewhere the field itself grows with its text. */
const NEEDS_HEIGHT = Platform.OS === 'web' && !CSS.supports('field-sizing', 'content');

/** A line to write and send, under what has been said. */
export function MessageWriter({ place, send, failTitle, tell, busy = false, children, ...words }: Props) {
  const { text, type, isReady, submit } = useUnsent(place, send, failTitle, tell);
  const ready = isReady && !busy;
  const input = useRef<TextInput>(null);
  useLayoutEffect(() => {
    if (!NEEDS_HEIGHT) return;
    const field = input.current as unknown as HTMLTextAreaElement;
    const frame = field.parentElement as HTMLElement;
    // What has been said would take the room meanwhile, and jump.
    frame.style.height = `${frame.offsetHeight}px`;
    field.style.height = '0';
    field.style.height = `${field.scrollHeight}px`;
    frame.style.height = '';
  }, [text]);
  return (
    <View style={[styles.writer, !children && styles.inset]}>
      {children}
      <KitInput
        ref={input}
        multiline
        value={text}
        onChangeText={type}
        placeholder={words.placeholder}
        accessibilityLabel={words.label}
        style={styles.input}
      />
      <IconButton
        icon="send"
        label={words.sendLabel}
        onPress={submit}
        disabled={!ready}
        busy={busy}
        color={ready ? colors.onGold : colors.faint}
        background={ready ? colors.gold : colors.segment}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  writer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 5,
    borderWidth: 1,
    borderColor: palette.borderStrong,
    borderRadius: radius.xxl + 8,
    backgroundColor: palette.surface,
  },
  inset: { paddingStart: 14 },
  input: { maxHeight: 96, minHeight: 44, paddingVertical: 12 },
}));
