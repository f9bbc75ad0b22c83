import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { overviewStyles } from "../styles";

interface SectionProps {
  readonly label: string;
  readonly children: ReactNode;
}

export function Section({ label, children }: SectionProps): ReactNode {
  return (
    <View accessibilityLabel={label} style={{ gap: 10 }}>
      <Text heading={3} style={overviewStyles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}
