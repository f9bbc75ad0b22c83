import type { ReactNode } from "react";
import { createPreference } from "../../core/state/create-preference";
import { View } from "../../platform/view/view";
import { deskStyles as styles } from "./styles";

type KeptHeight = ReturnType<typeof createKeptHeight>;

/** Of a band's content at the last visit. */
export function createKeptHeight(band: string, fallback: number) {
  return createPreference({
    key: `selvandrine:home-${band}-height`,
    parse: (stored) => Number.parseInt(stored, 10) || null,
    fallback,
  });
}

interface KeptRoomProps {
  readonly height$: KeptHeight;
  /** False until it has been read. */
  readonly children: ReactNode;
}

/** Keeps the room of what is still being read, so that all below it stands where it will stay. */
export function KeptRoom({ height$, children }: KeptRoomProps): ReactNode {
  if (!children) return <View style={{ height: height$.getState() }} />;
  return (
    <View style={styles.band} onLayout={({ height }) => height$.set(Math.round(height))}>
      {children}
    </View>
  );
}
