import { Pressable, View } from 'react-native';

import { Avatar, FormModal, FormTextInput, Icon, Text, useFormValues, withoutSave } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet, themedValue } from '@/theme';

const members = themedValue((palette): [name: string, username: string, color: string, tint: string][] => [
  ['Dina Khalil', 'dina.khalil', palette.blueDeep, palette.tintBlue],
  ['Sherif Adel', 'sherif.adel', palette.purple, palette.tintPurple],
  ['Laila Mounir', 'laila.m', palette.green, palette.tintGreen],
  ['Tamer Ezz', 'tamerezz', palette.orange, palette.tintOrange],
]);

interface Props {
  visible: boolean;
  onClose: () => void;
  onSend: (username: string) => void;
}

export function SendModal({ visible, onClose, onSend }: Props) {
  const form = useFormValues(visible, { username: '' }, 'new');
  const username = form.values.username.trim();
  return (
    <FormModal
      form={form}
      saving={withoutSave(onClose)}
      onSubmit={() => onSend(username)}
      title="Send"
      subtitle="Send balance to another member"
      eyebrow="Wallet"
      icon="send"
      submitLabel="Send"
      submitAccessibilityLabel="Send balance"
      canSubmit={username !== ''}
    >
      <FormTextInput
        label="Username"
        required
        placeholder="Enter a username"
        autoCapitalize="none"
        value={form.values.username}
        onChangeText={(text) => form.change({ username: text })}
      />
      <Text
        size="caption"
        weight="extrabold"
        tracking={1.2}
        color={colors.muted}
        accessibilityRole="header"
        style={styles.heading}
      >
        RECENTS
      </Text>
      <View style={styles.list}>
        {members.map(([name, handle, color, tint], index) => {
          const chosen = handle === username;
          return (
            <Pressable
              key={handle}
              onPress={() => form.change({ username: handle })}
              accessibilityRole="button"
              accessibilityLabel={`${name}, @${handle}`}
              style={({ pressed }) => [styles.row, index > 0 && styles.divided, pressed && styles.pressed]}
            >
              <Avatar name={name} size={40} color={tint} fg={color} />
              <View style={styles.words}>
                <Text weight="bold">{name}</Text>
                <Text size="small" color={colors.muted}>{`@${handle}`}</Text>
              </View>
              <Icon
                name={chosen ? 'check_circle' : 'chevron_right'}
                size={20}
                color={chosen ? colors.green : colors.faint}
              />
            </Pressable>
          );
        })}
      </View>
    </FormModal>
  );
}

const styles = themedStyleSheet((palette) => ({
  heading: { marginTop: 20, marginBottom: 8 },
  list: { borderWidth: 1, borderColor: palette.border, borderRadius: radius.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  divided: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  words: { flex: 1, gap: 1 },
  pressed: { opacity: 0.72 },
}));
