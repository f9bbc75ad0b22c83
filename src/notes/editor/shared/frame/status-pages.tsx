import { type ReactNode, useEffect } from "react";
import { lowerRaisedKeyboard } from "../../../../platform/keyboard/raise-keyboard";
import { HAIRLINE_WIDTH } from "../../../../platform/view/hairline";
import { Pressable } from "../../../../platform/view/pressable";
import { Text } from "../../../../platform/view/text";
import { View } from "../../../../platform/view/view";
import { createThemedStyles } from "../../../../ui/theme/live-styles";
import { colors } from "../../../../ui/theme/theme";
import { NotePaperBackdrop, useNotePaper } from "../paper/note-paper";

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingInline: 28,
    fontFamily: fonts.sans,
    backgroundColor: colors.background,
  },
  title: { position: "relative", fontSize: 18, fontWeight: 700, color: colors.text },
  body: {
    position: "relative",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: colors.textMuted,
  },
  button: {
    minHeight: 44,
    justifyContent: "center",
    paddingInline: 18,
    border: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
    borderRadius: 999,
    backgroundColor: colors.surface,
  },
  label: { fontSize: 14, fontWeight: 700, color: colors.text },
}));

export function NoteLoadingPage(): ReactNode {
  return (
    <View style={styles.page} role="status" testID="note-editor-loading">
      <PagePaper />
      <Text style={styles.body}>Loading note…</Text>
    </View>
  );
}

interface NoteErrorPageProps {
  readonly error: string | null;
  readonly onBack: () => void;
}

export function NoteErrorPage({ error, onBack }: NoteErrorPageProps): ReactNode {
  useEffect(lowerRaisedKeyboard, []);
  return (
    <View style={styles.page} role="main" testID="note-editor-error">
      <PagePaper />
      <Text heading={1} style={styles.title}>
        Could not open note.
      </Text>
      <Text style={styles.body}>{error ?? "Unavailable."}</Text>
      <Pressable role="button" style={styles.button} onPress={onBack}>
        <Text style={styles.label}>Go back</Text>
      </Pressable>
    </View>
  );
}

function PagePaper(): ReactNode {
  return <NotePaperBackdrop {...useNotePaper()} backgroundColor={colors.background} />;
}
