import { Children, Fragment, isValidElement, type ReactNode, useState } from "react";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { styles } from "../styles/world-styles";

/** Rows on one rounded ground, with a line between neighbours. */
export function WorldPlate({ children }: { readonly children: ReactNode }): ReactNode {
  const rows = Children.toArray(children).filter(isValidElement);
  if (rows.length === 0) return null;
  return (
    <View style={styles.plate}>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && <View style={styles.plateDivider} />}
          {row}
        </Fragment>
      ))}
    </View>
  );
}

interface FoldingPlateProps<Item> {
  readonly items: readonly Item[];
  /** What shows while it is folded. */
  readonly preview: readonly Item[];
  /** For items that are groups: how much they hold together. */
  readonly count?: (items: readonly Item[]) => number;
  readonly children: (shown: readonly Item[]) => ReactNode;
}

/** A plate that shows some of its items, and all of them on request. */
export function FoldingPlate<Item>(props: FoldingPlateProps<Item>): ReactNode {
  const { items, preview, count = ({ length }) => length, children } = props;
  const [expanded, setExpanded] = useState(false);
  return (
    <WorldPlate>
      {children(expanded ? items : preview)}
      {count(items) > count(preview) && (
        <Pressable
          accessibilityLabel={expanded ? "Show less" : "Show more"}
          expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={({ pressed }) => [styles.seeMoreRow, pressed && styles.pressedWash]}
        >
          <Text style={styles.seeMoreLabel}>
            {expanded ? "Show less" : `See all ${count(items)}`}
          </Text>
        </Pressable>
      )}
    </WorldPlate>
  );
}
