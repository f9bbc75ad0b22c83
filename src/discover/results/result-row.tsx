import { Fragment, type ReactNode } from "react";
import { readableReference } from "../../core/books";
import { router } from "../../platform/router/router";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import { Drawing } from "../../platform/view/svg";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { SearchResult } from "../../repositories/discover/search-results";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { ResultThumbnail } from "./thumbnail";

interface SearchResultRowProps {
  readonly item: SearchResult;
  readonly isLast: boolean;
}

const PERSON_LABELS = { male: "Man", female: "Woman", unknown: "Person" } as const;

export const rowStyles = createThemedStyles(({ colors, fonts }) => ({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 12,
    padding: "13px 24px",
    outlineOffset: -2,
  },
  pressed: { backgroundColor: colors.surfaceMuted },
  rule: {
    position: "absolute",
    left: 24,
    right: 24,
    bottom: 0,
    height: HAIRLINE_WIDTH,
    backgroundColor: colors.border,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  title: { fontFamily: fonts.serif, fontSize: 16, lineHeight: 22, color: colors.text },
  summary: { fontFamily: fonts.sans, fontSize: 13, lineHeight: 18, color: colors.textMuted },
  meta: { flexDirection: "row", alignItems: "center", marginTop: 2, color: colors.textMuted },
  run: {
    flexShrink: 1,
    fontFamily: fonts.sans,
    fontSize: 10,
    lineHeight: 15,
    letterSpacing: 0.7,
    textTransform: "uppercase",
    color: colors.textMuted,
  },
  dot: { margin: "0 6px", fontFamily: fonts.sans, fontSize: 11, lineHeight: 15 },
  figure: { marginRight: 4 },
}));

export function SearchResultRow({ item, isLast }: SearchResultRowProps): ReactNode {
  const { summary, meta, personGender } = item;
  const title = readableReference(item.title);
  const mark = personGender && PERSON_LABELS[personGender];
  const runs = [...new Set([mark, ...meta.split(" · ").map((run) => run.trim())])].filter(Boolean);
  return (
    <Pressable
      testID="discover-result"
      accessibilityLabel={[title, mark, meta, summary].filter(Boolean).join(". ")}
      onPress={() => router.push(item.href)}
      style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
    >
      <View style={rowStyles.texts}>
        <Text numberOfLines={1} style={rowStyles.title}>
          {title}
        </Text>
        {summary !== "" && (
          <Text numberOfLines={2} style={rowStyles.summary}>
            {summary}
          </Text>
        )}
        {runs.length > 0 && (
          <View style={rowStyles.meta}>
            {personGender && personGender !== "unknown" && (
              <PersonMark hair={personGender === "female"} />
            )}
            {runs.map((run, index) => (
              <Fragment key={run}>
                {index > 0 && (
                  <Text accessibilityHidden style={rowStyles.dot}>
                    ·
                  </Text>
                )}
                <Text numberOfLines={1} style={rowStyles.run}>
                  {run}
                </Text>
              </Fragment>
            ))}
          </View>
        )}
      </View>
      <ResultThumbnail item={item} />
      {!isLast && <View style={rowStyles.rule} />}
    </Pressable>
  );
}

export function keyOfResult({ kind, id }: SearchResult): string {
  return `${kind}:${id}`;
}

function PersonMark({ hair }: { readonly hair: boolean }): ReactNode {
  return (
    <Drawing width={15} height={15} viewBox="0 0 24 24" style={rowStyles.figure}>
      <g fill="none" stroke="currentColor" strokeWidth={2} strokeLinecap="round">
        <circle cx={12} cy={9.6} r={3.3} />
        <path d="M19 21a7 7 0 0 0-14 0" />
      </g>
      {hair && (
        <path
          fill="currentColor"
          d="M12 4a5.8 5.8 0 0 0-5.8 5.8L5.4 14.6h3.3V9.6a3.3 3.3 0 0 1 6.6 0v5h3.3l-.8-4.8A5.8 5.8 0 0 0 12 4z"
        />
      )}
    </Drawing>
  );
}
