import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { deskStyles as styles } from "./styles";

interface DeskBandProps {
  readonly label: string;
  readonly ink: string;
  readonly icon: ReactNode;
  /** At the end of the header's rule. */
  readonly action?: ReactNode;
  readonly children: ReactNode;
}

export function DeskBand({ label, ink, icon, action, children }: DeskBandProps): ReactNode {
  return (
    <View style={styles.band}>
      <View style={styles.bandHeader}>
        {icon}
        <Text heading={2} style={[styles.bandLabel, { color: ink }]}>
          {label}
        </Text>
        <View style={styles.bandRule} />
        {action}
      </View>
      {children}
    </View>
  );
}
