import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { OnboardingStep } from "./steps";

const styles = createThemedStyles(({ colors, fonts }) => ({
  copy: { alignItems: "center", gap: 14 },
  headline: {
    fontFamily: fonts.displayStrong,
    fontSize: 42,
    lineHeight: 46,
    textAlign: "center",
    color: colors.text,
  },
  kickers: { alignItems: "center", gap: 2 },
  text: {
    fontFamily: fonts.sans,
    fontSize: 17,
    lineHeight: 26,
    textAlign: "center",
    textWrap: "balance",
    color: colors.textBody,
  },
  accent: { color: colors.accentInk },
  strong: { color: colors.accentInk, fontWeight: 700 },
}));

export function StepCopy({ step }: { readonly step: OnboardingStep["id"] }): ReactNode {
  return <View style={styles.copy}>{COPIES[step]()}</View>;
}

const COPIES: Readonly<Record<OnboardingStep["id"], () => ReactNode>> = {
  wonder: () => (
    <>
      <Headline lead={"Discover the Wonder\nof Your "} accent="Selva." />
      <View style={styles.kickers}>
        <Kicker accent="Scripture" rest=" that breathes." />
        <Kicker accent="Journal" rest=" that deepens." />
      </View>
    </>
  ),
  scripture: () => (
    <>
      <Headline lead={"Scripture that\n"} accent="breathes." />
      <Text style={styles.text}>
        Tap any verse for lexicon, cross-references, your notes, and more — right where you’re
        reading.
      </Text>
    </>
  ),
  notes: () => (
    <>
      <Headline lead={"Journal that\n"} accent="deepens." />
      <Text style={styles.text}>
        Write journal entries with @mentions that link to verses — building a personal web of
        insight.
      </Text>
    </>
  ),
};

function Headline({ lead, accent }: { readonly lead: string; readonly accent: string }): ReactNode {
  return (
    <Text heading={1} style={styles.headline}>
      {lead}
      <Text style={styles.accent}>{accent}</Text>
    </Text>
  );
}

function Kicker({ accent, rest }: { readonly accent: string; readonly rest: string }): ReactNode {
  return (
    <Text style={styles.text}>
      <Text style={styles.strong}>{accent}</Text>
      {rest}
    </Text>
  );
}
