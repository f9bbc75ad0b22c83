/*
 * Demonstrates three kinds of sideways movement: a scroller that snaps, a card that follows a drag
 * and a row of letters that can be scrubbed. The scroller and the letters report an index into
 * React state, which then changes the text or its weight. The card works differently: its offset
 * lives in a shared value that feeds an animated style, without component state. The pictures in
 * the scroller are drawn as SVG strings by paintHills from the colours in HOURS.
 */
import { type ReactNode, useState } from "react";
import { useDrag, useScrub } from "../../platform/gesture/hooks";
import { animate } from "../../platform/motion/animate";
import { springMotion } from "../../platform/motion/spring";
import { useAnimatedStyle } from "../../platform/motion/use-animated-style";
import { useSharedValue } from "../../platform/motion/use-shared-value";
import { Image } from "../../platform/view/image";
import { SnapScroller } from "../../platform/view/snap-scroller";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { MobileSurface } from "../../ui/theme/mobile-surface";
import { MobileText } from "../../ui/theme/mobile-text";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

/**
 * The order sets both the cards and the caption, since the resting index reported by the scroller
 * is looked up in this same array. Names are React keys and must stay distinct.
 */
const HOURS = [
  { name: "Dawn", sky: "#e9b98a", hill: "#6f7a5a" },
  { name: "Noon", sky: "#a9c6d8", hill: "#7f9460" },
  { name: "Evening", sky: "#c9855c", hill: "#54503f" },
  { name: "Night", sky: "#2c3550", hill: "#1d2430" },
] as const;

const CARD: Style = { width: 220, gap: 8 };
/**
 * The ratio matches the 110 by 60 viewBox in paintHills. In a card 220 wide the picture is 120
 * high, an exact doubling, so nothing is cropped or stretched.
 */
const PICTURE: Style = { width: "100%", aspectRatio: "11 / 6", borderRadius: 12 };

/** What a finger or a mouse moves sideways. */
export function SidewaysGallery(): ReactNode {
  // Starts at 0, so the caption reads "Dawn" before the scroller has reported anything. The
  // optional access in the caption covers an index without an entry, which would leave the name
  // blank.
  const [resting, setResting] = useState(0);
  return (
    <GallerySection title="Sideways">
      <SnapScroller
        accessibilityLabel="Hours of the day"
        tabIndex={0}
        contentContainerStyle={{ gap: 12 }}
        onRestingIndexChange={setResting}
      >
        {HOURS.map((hour) => (
          <View key={hour.name} style={CARD}>
            <Image source={{ uri: paintHills(hour) }} style={PICTURE} fadeIn={180} />
            <MobileText {...galleryTheme} family="ui" weight="semibold">
              {hour.name}
            </MobileText>
          </View>
        ))}
      </SnapScroller>
      <GalleryNote>It rests at {HOURS[resting]?.name}.</GalleryNote>
      <SpringingCard />
      <Spine />
    </GallerySection>
  );
}

/**
 * By the usual damped-spring formula the damping ratio is 24 / (2 × √(240 × 0.9)), about 0.82.
 * Being below 1, it lets the card pass its resting place very slightly before it settles.
 */
const RETURN = springMotion({ damping: 24, stiffness: 240, mass: 0.9 });

/**
 * The drag is bound to the outer view and the movement to the inner one, so the area that catches
 * the gesture stays put while the card slides. A distance of 40 is written to shift, and the style
 * turns it into translateX(40px).
 */
function SpringingCard(): ReactNode {
  const { theme } = galleryTheme;
  const shift = useSharedValue(0);
  const follow = useAnimatedStyle([shift], (x) => ({ transform: `translateX(${x}px)` }));
  // Used for both the end and the cancelling of a drag. If cancelling were left out, an
  // interrupted drag would strand the card off centre.
  const springBack = () => animate(shift, 0, RETURN);
  const drag = useDrag({
    axis: "x",
    onStart: () => true,
    // Writes the distance as it stands and does not add it to the old shift, so repeated move
    // events cannot pile up.
    onMove: ({ distance }) => shift.set(distance),
    onEnd: springBack,
    onCancel: springBack,
  });
  return (
    <View viewRef={drag} style={{ overflow: "clip", cursor: "grab" }}>
      <View viewRef={follow}>
        <MobileSurface theme={theme} radius="md" style={{ padding: 14 }}>
          <GalleryNote>Pull it aside, and it springs back.</GalleryNote>
        </MobileSurface>
      </View>
    </View>
  );
}

const LETTERS = [..."ABCDEFGHIJKLM"];

/**
 * Spreads the letters evenly with flex 1 and no side padding, so that a share of the row's width
 * corresponds to a letter. Just the touched index is state; weight and tone follow from it.
 */
function Spine(): ReactNode {
  const [touched, setTouched] = useState(0);
  const scrub = useScrub({
    // Turns a position into an index and clamps it to the ends. With a width of 260, x at 130
    // gives 6.5, so index 6, the letter G. At the right edge x / width is 1 and gives 13, one past
    // the end, which the clamp brings back to 12, the letter M. Positions left of the row become
    // 0. The width has to be above zero.
    onScrub: ({ x, width }) =>
      setTouched(
        Math.max(0, Math.min(LETTERS.length - 1, Math.floor((x / width) * LETTERS.length))),
      ),
  });
  return (
    <View viewRef={scrub} style={{ flexDirection: "row", padding: "10px 0", cursor: "pointer" }}>
      {LETTERS.map((letter, index) => (
        <MobileText
          {...galleryTheme}
          key={letter}
          family="ui"
          weight={index === touched ? "bold" : "regular"}
          tone={index === touched ? "primary" : "secondary"}
          style={{ flex: 1, textAlign: "center" }}
        >
          {letter}
        </MobileText>
      ))}
    </View>
  );
}

/**
 * Draws in painting order: sky, a pale disc, a far hill at 60 percent opacity that lets the sky
 * through, then the near hill over it.
 */
function paintHills({ sky, hill }: (typeof HOURS)[number]): string {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 110 60">
    <path fill="${sky}" d="M0 0h110v60H0z"/>
    <circle fill="#fff6" cx="80" cy="20" r="8"/>
    <path fill="${hill}" opacity=".6" d="M0 44q30-24 62-4t48-6v26H0z"/>
    <path fill="${hill}" d="M0 50q24-10 52 0t58-4v14H0z"/>
  </svg>`;
  // The encoding is required: the colours contain #, which would otherwise begin a URL fragment
  // and cut the picture short.
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}
