import { ArrowLeft } from "lucide-react";
import { type ReactNode, useState } from "react";
import { formatCount } from "../../../core/text";
import { useDrag } from "../../../platform/gesture/hooks";
import { Icon } from "../../../platform/view/icon";
import { Pressable } from "../../../platform/view/pressable";
import { ScrollView } from "../../../platform/view/scroll-view";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import type { SearchResult } from "../../../repositories/discover/search-results";
import { SheetMasthead } from "../../../ui/paper/sheet-masthead";
import { StageFold } from "../../../ui/paper/stage-fold";
import { DiscoverField, DiscoverPreview, DiscoverResults } from "./parts";
import { discoverStyles as styles } from "./styles";
import { useDiscoverSearch } from "./use-discover-search";

interface NoteEditorDiscoverTrayProps {
  readonly visible: boolean;
  readonly initialQuery: string;
  readonly compactBodyHeight: number;
  readonly expandedBodyHeight: number;
  readonly onOpenResult: (result: SearchResult) => void;
}

const FOCUS_DELAY_MS = 80;
const DECIDING_DRAG = 18;

/** Discover within the composer's paper. Call `raiseKeyboard` in the press that opens it. */
export function NoteEditorDiscoverTray(props: NoteEditorDiscoverTrayProps): ReactNode {
  return props.visible && <OpenTray key={props.initialQuery} {...props} />;
}

function OpenTray(props: NoteEditorDiscoverTrayProps): ReactNode {
  const [state, search] = useDiscoverSearch(true, props.initialQuery);
  const { query, results, selected, preview } = state;
  const [isExpanded, setIsExpanded] = useState(false);
  const drag = useDrag({
    axis: "y",
    activeAfter: 8,
    onStart: () => true,
    onMove() {},
    onCancel() {},
    onEnd({ travel }) {
      if (Math.abs(travel) >= DECIDING_DRAG) setIsExpanded(travel < 0);
    },
  });
  const height = isExpanded ? props.expandedBodyHeight : props.compactBodyHeight;

  return (
    <View testID="note-editor-discover-tray">
      <Pressable
        viewRef={drag}
        onPress={() => setIsExpanded(!isExpanded)}
        expanded={isExpanded}
        hitSlop={{ top: 8 }}
        style={styles.handle}
        accessibilityLabel={isExpanded ? "Collapse search tray" : "Expand search tray"}
        testID="note-editor-discover-tray-handle"
      >
        <View style={styles.grip} />
      </Pressable>
      <View
        style={styles.stageFrame}
        testID={`note-editor-discover-tray-${isExpanded ? "expanded" : "compact"}`}
      >
        <StageFold
          stageKey={
            selected ? `discover:preview:${selected.kind}:${selected.id}` : "discover:search"
          }
        >
          {selected ? (
            <View key="preview" style={{ height }} testID="note-editor-discover-preview">
              <SheetMasthead
                title={preview?.title ?? selected.title}
                trailing={
                  <Pressable
                    onPress={() => search.select(null)}
                    hitSlop={10}
                    style={styles.back}
                    accessibilityLabel="Back to discover results"
                    testID="note-editor-discover-preview-back"
                  >
                    <Icon glyph={ArrowLeft} size={13} />
                    <Text style={styles.backLabel}>Results</Text>
                  </Pressable>
                }
              />
              <ScrollView
                style={styles.fill}
                contentContainerStyle={styles.inset}
                keyboardShouldPersistTaps="always"
              >
                <DiscoverPreview result={selected} preview={preview} onOpen={props.onOpenResult} />
              </ScrollView>
            </View>
          ) : (
            <View key="results" style={{ height }}>
              <SheetMasthead
                title="Discover"
                meta={query.trim() ? formatCount(results.length, "result") : "Search"}
              />
              <ScrollView
                style={styles.fill}
                showsScrollIndicator={results.length > 4}
                keyboardShouldPersistTaps="always"
                testID="note-editor-discover-results"
              >
                <DiscoverResults {...state} place="tray" onSelect={search.select} />
              </ScrollView>
            </View>
          )}
        </StageFold>
      </View>
      <View style={styles.dock} testID="note-editor-discover-search-dock">
        <DiscoverField
          query={query}
          placeholder="Search Selvandrine"
          focusDelay={FOCUS_DELAY_MS}
          onChangeQuery={search.setQuery}
        />
      </View>
    </View>
  );
}
