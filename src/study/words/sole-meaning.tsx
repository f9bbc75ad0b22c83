import type { ReactNode } from "react";
import { isolateHebrew } from "../../core/text";
import { Text } from "../../platform/view/text";
import type { LexiconSense } from "../../repositories/words/lexicon-senses";
import { PROSE } from "../../ui/rich-text/prose-style";

/** Of a word that has one sense, and so no list of them: its name and all that is said of it. */
export function SoleMeaning({ senses }: { readonly senses: readonly LexiconSense[] }): ReactNode {
  const [sense, ...others] = senses;
  if (!sense || others.length > 0) return null;
  const parts = [sense.displayLabel ?? sense.label, sense.definition ?? sense.gloss];
  return (
    <Text selectable style={PROSE} testID="word-meaning">
      {isolateHebrew([...new Set(parts)].filter(Boolean).join(" — "))}
    </Text>
  );
}
