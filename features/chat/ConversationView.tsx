import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import {
  BrandGround,
  EmptyState,
  FailureLine,
  IconButton,
  KeyboardRoom,
  MessageWriter,
  ModalLayer,
  QueryBoundary,
  Text,
  useFade,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Bubble, runsOf } from './Bubble';
import { ChatAvatar } from './ChatAvatar';
import { useMessages, useSendMessage } from './messages';
import type { ChatConversation } from './samples';

interface Props {
  visible: boolean;
  chat: ChatConversation;
  onClose: () => void;
}

const easing = Easing.inOut(Easing.ease);
const SLIDE = { enter: { duration: 260, easing }, leave: { duration: 220, easing } };

/** One conversation, over the list of them. */
export function ConversationView({ visible, chat, onClose }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const shown = useFade(!visible, () => {}, SLIDE);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: width * (1 - shown.get()) }] }));
  return (
    <ModalLayer visible={visible} onClose={onClose} label={chat.name} movesItself>
      <Animated.View style={[styles.panel, sliding]}>
        <Head chat={chat} onClose={onClose} />
        <KeyboardRoom style={[styles.body, { paddingBottom: bottom + 10 }]}>
          <Thread chat={chat} />
          <Composer key={chat.id} id={chat.id} />
        </KeyboardRoom>
      </Animated.View>
    </ModalLayer>
  );
}

function Head({ chat, onClose }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { kind, name, members } = chat;
  const button = { color: colors.onBrand, onPress: nothingYet };
  return (
    <BrandGround style={[styles.head, { paddingTop: top + 10 }]}>
      <IconButton icon="arrow_back" label={t('common.back')} color={colors.onBrand} onPress={onClose} />
      <ChatAvatar entry={chat} size={42} />
      <View style={styles.words}>
        <Text
          accessibilityRole="header"
          size="title"
          weight="extrabold"
          color={colors.onBrand}
          numberOfLines={1}
        >
          {kind === 'channel' ? `# ${name}` : name}
        </Text>
        <View style={styles.about}>
          {kind === 'dm' && <View style={styles.online} />}
          <Text size="caption" color={colors.onBrandMuted}>
            {members}
          </Text>
        </View>
      </View>
      {kind === 'dm' && <IconButton {...button} icon="call" label={t('chat.call')} />}
      <IconButton {...button} icon="more_vert" label={t('chat.moreOptions')} />
    </BrandGround>
  );
}

/** The club hasn't decided yet what these do. */
const nothingYet = () => {};

function Thread({ chat: { id, kind } }: { chat: ChatConversation }) {
  const { t } = useTranslation();
  const thread = useMessages(id);
  const scroller = useRef<ScrollView>(null);
  const seen = useRef({ from: 0, height: 0 });
  // What the keyboard takes away is taken at the top: the messages that were just above the writing line stay there.
  const keepEnd = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    const from = Math.max(0, seen.current.from + seen.current.height - height);
    if (seen.current.height) scroller.current?.scrollTo({ y: from, animated: false });
    seen.current = { from, height };
  };
  return (
    <ScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        seen.current.from = nativeEvent.contentOffset.y;
      }}
      onLayout={keepEnd}
      onContentSizeChange={() => scroller.current?.scrollToEnd()}
      style={styles.thread}
      contentContainerStyle={styles.messages}
    >
      <QueryBoundary
        query={thread}
        loadingLabel={t('chat.loadingMessages')}
        errorTitle={t('chat.loadMessagesError')}
        empty={
          thread.data?.length === 0 && (
            <EmptyState
              icon="chat_bubble_outline"
              title={t('chat.emptyThreadTitle')}
              hint={t('chat.emptyThreadHint')}
            />
          )
        }
      >
        {runsOf(thread.data ?? []).map((message) => (
          <Bubble key={message.id} message={message} withSender={kind !== 'dm'} />
        ))}
      </QueryBoundary>
      {thread.isError && thread.data && (
        <View style={styles.failure}>
          <FailureLine title={t('chat.loadMessagesError')} error={thread.error} onRetry={thread.refetch} />
        </View>
      )}
    </ScrollView>
  );
}

function Composer({ id }: { id: string }) {
  const { t } = useTranslation();
  const { mutateAsync } = useSendMessage(id);
  return (
    <View style={styles.composer}>
      <MessageWriter
        place={`chat ${id}`}
        send={mutateAsync}
        failTitle={t('common.error')}
        placeholder={t('chat.messagePlaceholder')}
        label={t('chat.message')}
        sendLabel={t('chat.send')}
      >
        <IconButton icon="add" label={t('chat.addAttachment')} onPress={nothingYet} />
      </MessageWriter>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  panel: { flex: 1, backgroundColor: palette.canvas },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 12, paddingHorizontal: 10 },
  words: { flex: 1 },
  about: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  online: { width: 7, height: 7, borderRadius: 4, backgroundColor: palette.green },
  body: { flex: 1 },
  thread: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: 'flex-end', padding: 14 },
  failure: { marginTop: 14 },
  composer: { paddingHorizontal: 10 },
}));
