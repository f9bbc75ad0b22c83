import type { ReactNode } from "react";
import type { WorldPassageLink } from "../../../contracts/world/links";
import type { WorldPresenceGroup } from "../../../contracts/world/section-items";
import { formatCount } from "../../../core/text";
import { mapPalette } from "../../../map/styles";
import { Pressable } from "../../../platform/view/pressable";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { FoldingPlate } from "../../kit/plate";
import { WorldSection } from "../../kit/section";
import { styles } from "../../styles/world-styles";

interface ScriptureSectionProps {
  readonly title: string;
  readonly onOpenPassage: (link: WorldPassageLink) => void;
}

const PASSAGES_SHOWN = 4;
const BOOKS_SHOWN = 3;
const CHAPTERS_SHOWN = 4;

export function WorldPassagesSection(
  props: ScriptureSectionProps & { readonly items: readonly WorldPassageLink[] },
): ReactNode {
  const { title, items, onOpenPassage } = props;
  return (
    <WorldSection title={title} toneColor={mapPalette.amberDeep}>
      <FoldingPlate section={title} items={items} preview={items.slice(0, PASSAGES_SHOWN)}>
        {(shown) => (
          <View style={[styles.plateBlock, styles.pills]}>
            {shown.map((link) => (
              <Pressable
                key={link.id}
                testID={`world-passage-link-${nameOf(link)}`}
                accessibilityLabel={`Open ${link.label}`}
                onPress={() => onOpenPassage(link)}
                style={({ pressed }) => [styles.passagePill, pressed && styles.pressedWash]}
              >
                <Text style={styles.pillLabel}>{link.label}</Text>
              </Pressable>
            ))}
          </View>
        )}
      </FoldingPlate>
    </WorldSection>
  );
}

/** The chapters that name a place, book by book. */
export function WorldPresenceSection(
  props: ScriptureSectionProps & { readonly groups: readonly WorldPresenceGroup[] },
): ReactNode {
  const { title, groups, onOpenPassage } = props;
  const preview = groups
    .slice(0, BOOKS_SHOWN)
    .map((group) => ({ ...group, items: group.items.slice(0, CHAPTERS_SHOWN) }));
  return (
    <WorldSection title={title} toneColor={mapPalette.amberDeep}>
      <FoldingPlate section={title} items={groups} preview={preview} count={countChapters}>
        {(shown) =>
          shown.map((group) => <Book key={group.id} group={group} onOpenPassage={onOpenPassage} />)
        }
      </FoldingPlate>
    </WorldSection>
  );
}

function Book({
  group: { label, count, items },
  onOpenPassage,
}: Pick<ScriptureSectionProps, "onOpenPassage"> & { readonly group: WorldPresenceGroup }) {
  return (
    <View style={styles.plateBlock}>
      <View style={styles.groupHeader}>
        <Text style={styles.groupTitle}>{label}</Text>
        {count !== undefined && (
          <Text style={styles.groupCount}>{formatCount(count, "chapter")}</Text>
        )}
      </View>
      <View style={styles.pills}>
        {items.map(({ id, title, passageLink }) => (
          <Pressable
            key={id}
            accessibilityLabel={`Open ${passageLink?.label ?? title}`}
            onPress={() => passageLink && onOpenPassage(passageLink)}
            style={({ pressed }) => [styles.chapterCell, pressed && styles.pressedWash]}
          >
            <Text style={styles.pillLabel}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

function nameOf({ id, passageRef }: WorldPassageLink): string {
  return passageRef ? `${passageRef.bookOsis}-${passageRef.chapterStart}` : id;
}

function countChapters(groups: readonly WorldPresenceGroup[]): number {
  return groups.reduce((sum, { items }) => sum + items.length, 0);
}
