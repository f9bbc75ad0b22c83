import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { styles } from "../styles/world-styles";

interface WorldMissingBlockProps {
  readonly title: string;
  readonly text?: string | null | undefined;
}

export function WorldLoadingRow({ text }: { readonly text: string }): ReactNode {
  return (
    <View role="status" style={styles.stateRow}>
      <Text style={styles.loadingText}>{text}</Text>
    </View>
  );
}

export function WorldMissingBlock({ title, text }: WorldMissingBlockProps): ReactNode {
  return (
    <View role="status" style={styles.stateRow}>
      <Text style={styles.missingTitle}>{title}</Text>
      {text && <Text style={styles.missingText}>{text}</Text>}
    </View>
  );
}
