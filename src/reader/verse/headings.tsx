import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { ScriptureVerse } from "../../repositories/scripture/scripture-repository";
import { useAppearance } from "../../ui/theme/appearance";
import { createAppearanceStyles } from "../../ui/theme/live-styles";
import { scaleReadingMetric } from "../../ui/theme/reader-appearance";
import { splitPsalmSuperscriptionLines } from "./model/verse-lines";

/** What stands above a verse: the title of its psalm, then the headings of its section. */
export function VerseHeadings({ data }: { readonly data: ScriptureVerse }): ReactNode {
  useAppearance();
  const { verse, superscription = "", headings = [] } = data;
  const titleLines = splitPsalmSuperscriptionLines(superscription);
  return (
    <>
      {titleLines.length > 0 && (
        <View
          testID={`scripture-verse-superscription-${verse}`}
          style={[styles.title, headings.length === 0 && styles.titleAlone]}
        >
          {titleLines.map((line) => (
            <Text key={line} style={styles.titleLine}>
              {line}
            </Text>
          ))}
        </View>
      )}
      {headings.length > 0 && (
        <View
          testID={`scripture-verse-headings-${verse}`}
          style={[styles.headings, titleLines.length > 0 && styles.headingsUnderTitle]}
        >
          {headings.map(({ level, text }) => (
            <Text
              key={`${level} ${text}`}
              heading={level === 1 ? 2 : 3}
              style={level === 1 ? styles.major : styles.minor}
            >
              {text}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

const CENTRED = { textAlign: "center", textWrap: "balance" } as const;

const styles = createAppearanceStyles(({ theme: { colors, fonts }, resolvedReaderAppearance }) => {
  const capitals = { ...CENTRED, fontFamily: fonts.sans, fontWeight: 700 } as const;
  return {
    title: { gap: 1, padding: "10px 18px 0" },
    titleAlone: { paddingBottom: 12 },
    titleLine: {
      ...CENTRED,
      fontFamily: fonts.readingItalic,
      fontSize: scaleReadingMetric(15.5, resolvedReaderAppearance),
      lineHeight: scaleReadingMetric(20, resolvedReaderAppearance),
      letterSpacing: 0.15,
      color: colors.textMuted,
    },
    headings: { gap: 4, paddingTop: 22, paddingBottom: 4 },
    headingsUnderTitle: { paddingTop: 14 },
    major: {
      ...capitals,
      padding: "1px 0",
      fontSize: 11,
      lineHeight: 15,
      letterSpacing: 2.2,
      textTransform: "uppercase",
      color: colors.textMuted,
    },
    minor: {
      ...capitals,
      fontSize: 10,
      lineHeight: 14,
      letterSpacing: 2,
      textTransform: "uppercase",
      color: colors.textSubtle,
    },
  };
});
