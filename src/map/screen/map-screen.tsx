import { type ReactNode, useCallback } from "react";
import { firstParam, useLocalSearchParams } from "../../platform/router/hooks";
import { leaveScreen } from "../../platform/router/router";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import { readMapSubject } from "../model/screen/subject";
import { styles } from "./styles";
import { SubjectMap } from "./subject-map";

/** A journey with its stops, or the places of one chapter. */
export function SelvandrineMapScreen(): ReactNode {
  const params = useLocalSearchParams();
  const traceId = firstParam(params, "traceId");
  const book = firstParam(params, "book");
  const chapter = firstParam(params, "chapter");
  const read = useRead(
    useCallback(() => readMapSubject({ traceId, book, chapter }), [traceId, book, chapter]),
  );
  const subject = valueOfRead(read);
  if (read.kind === "loading") return <View style={styles.screen} />;
  if (subject) return <SubjectMap key={`${traceId} ${book} ${chapter}`} subject={subject} />;
  return (
    <View role="main" style={[styles.screen, styles.notReady]}>
      <Text heading={1} style={styles.notReadyTitle}>
        This map is not ready yet.
      </Text>
      <Pressable onPress={() => leaveScreen()} hitSlop={12}>
        <Text style={styles.back}>Back</Text>
      </Pressable>
    </View>
  );
}
