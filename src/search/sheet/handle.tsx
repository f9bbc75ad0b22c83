import type { ReactNode } from "react";
import type { Composition } from "../../capture/passage/use-composer";
import { readableReference } from "../../core/books";
import { View } from "../../platform/view/view";
import { getBibleTextLabelSync } from "../../repositories/scripture/text-label";
import { SelvaSheetHandleHeader } from "../../ui/sheets/handle-header";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { formatWords } from "../model/result-text";
import type { ShownResults } from "../results/use-results";
import type { OpenSurface } from "./open-surface";

interface SheetHandleProps extends Pick<OpenSurface, "state" | "send"> {
  readonly composition: Composition | null;
  readonly shown: ShownResults;
  readonly onHeight: (height: number) => void;
  readonly onClose: () => void;
  readonly onMastheadPress: () => void;
}

export function SheetHandle(props: SheetHandleProps): ReactNode {
  const { phase, browseDensity } = props.state;
  const firstTitle = props.shown.rows.first[0]?.title ?? "none";
  return (
    <View
      testID="scripture-command-sheet-handle"
      accessibilityLabel={`Command surface ${phase} ${browseDensity} ${firstTitle}`}
      onLayout={({ height }) => props.onHeight(Math.round(height))}
    >
      <Masthead {...props} />
    </View>
  );
}

function Masthead(props: SheetHandleProps): ReactNode {
  const { state, composition, onClose } = props;
  if (composition) {
    const kind = state.composerMode === "note" ? "Note" : "Annotation";
    return (
      <SelvaSheetHandleHeader
        title={readableReference(composition.anchor.reference)}
        titleFont="reading"
        subtitle={composition.contextLine ?? `${kind} · ${getBibleTextLabelSync()}`}
        showBackdropFade={false}
        canGoBack
        backAccessibilityLabel="Back to command surface"
        backTestID="scripture-command-composer-back"
        closeAccessibilityLabel="Close scripture composer"
        closeTestID="scripture-command-composer-close"
        onBack={() => props.send({ type: "PRESS_BACK" })}
        onClose={onClose}
        onMastheadPress={props.onMastheadPress}
      />
    );
  }
  if (state.mode === "command") return <View style={styles.grabber} />;
  const { results } = props.shown.answer;
  const isCorrected = results !== null && results.searchCorrections.length > 0;
  return (
    <SelvaSheetHandleHeader
      title="Search"
      titleFont="reading"
      subtitle={
        isCorrected ? `Showing results for ${formatWords(results.resolvedSearchQuery)}` : undefined
      }
      showBackdropFade={false}
      closeAccessibilityLabel="Close search"
      closeTestID="scripture-search-close"
      onClose={onClose}
    />
  );
}

const styles = createThemedStyles(({ colors }) => ({
  grabber: {
    alignSelf: "center",
    width: 52,
    height: 5,
    margin: "10px 0",
    borderRadius: 999,
    backgroundColor: colors.handle,
  },
}));
