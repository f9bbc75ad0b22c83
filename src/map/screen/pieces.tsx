import type { LucideIcon } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { LIT_PLATE_PALETTE } from "../model/palette";
import type { ExplorerLink } from "../model/screen/links";
import { styles } from "./styles";

interface Control {
  readonly title: string;
  readonly label: string;
  readonly onPress: () => void;
}

export function Chip({
  title,
  label,
  onPress,
  isActive,
}: Control & { readonly isActive: boolean }): ReactNode {
  return (
    <Pressable
      accessibilityLabel={label}
      selected={isActive}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        isActive && styles.chipActive,
        pressed && styles.pressed,
      ]}
    >
      <Text style={styles.chipText}>{title}</Text>
    </Pressable>
  );
}

export function Row(
  props: Control & Omit<ExplorerLink, "href"> & { readonly glyph: LucideIcon },
): ReactNode {
  return (
    <Pressable
      accessibilityLabel={props.label}
      onPress={props.onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon glyph={props.glyph} size={14} color={LIT_PLATE_PALETTE.amberDeep} />
      <View style={{ flex: 1 }}>
        <Text style={styles.rowTitle}>{props.title}</Text>
        {props.detail && <Text style={styles.rowDetail}>{props.detail}</Text>}
      </View>
      {props.aside && <Text style={styles.rowAside}>{props.aside}</Text>}
    </Pressable>
  );
}

export function Section({
  heading,
  children,
}: {
  readonly heading: string;
  readonly children: ReactNode;
}): ReactNode {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text style={styles.eyebrow}>{heading}</Text>
        <View style={styles.rule} />
      </View>
      {children}
    </View>
  );
}
