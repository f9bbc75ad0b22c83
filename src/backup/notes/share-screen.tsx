import { type ReactNode, useEffect } from "react";
import { router } from "../../platform/router/router";
import { showAlert } from "../../platform/system/alerts";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getNoteHref } from "../../storage/links/app-links";
import { Spinner } from "../../ui/common/spinner";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { saveIncomingShares } from "./save-shares";

/** Only what the service worker has stored becomes a note: the address says nothing. */
export function HandleShareScreen(): ReactNode {
  useEffect(() => {
    let isShown = true;
    const goHome = () => router.replace("/");
    void saveIncomingShares().then((outcome) => {
      if (!isShown) return;
      if (outcome.kind === "nothing") goHome();
      else if (outcome.kind === "saved") router.replace(getNoteHref(outcome.noteId));
      else showAlert({ ...outcome, buttons: [{ text: "OK", onPress: goHome }] });
    });
    return () => {
      isShown = false;
    };
  }, []);
  return (
    <View role="main" style={styles.page}>
      <Spinner size="large" />
      <Text style={styles.text}>Saving to Selvandrine…</Text>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  text: { fontFamily: fonts.sans, fontSize: 16, color: colors.textBody },
}));
