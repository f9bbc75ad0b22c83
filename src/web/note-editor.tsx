import type { ReactNode } from "react";
import { TabChoice } from "./choice";
import { cx, type Props, part, slot } from "./elements";

type TitlebarProps = Props<
  "div",
  {
    eyebrow: ReactNode;
    title: ReactNode;
    meta: ReactNode;
    anchor: ReactNode;
    anchorAction: ReactNode;
    actions: ReactNode;
  }
>;

export function NotesEditorTitlebar({
  eyebrow,
  title,
  meta,
  anchor,
  anchorAction,
  actions,
  className,
  ...rest
}: TitlebarProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-editor-titlebar", className)}>
      <div className="sv-notes-editor-titlebar__copy">
        {slot("span", "sv-notes-editor-titlebar__eyebrow", eyebrow)}
        <div className="sv-notes-editor-titlebar__headline">
          <div className="sv-notes-editor-titlebar__title">{title}</div>
          {slot("div", "sv-notes-editor-titlebar__meta", meta ?? anchorAction ?? anchor)}
        </div>
      </div>
      {slot("div", "sv-notes-editor-titlebar__actions", actions)}
    </div>
  );
}

type EditorSheetProps = Props<
  "section",
  { breadcrumb: ReactNode; title: ReactNode; summary: ReactNode; details: ReactNode }
>;

export function NotesEditorSheet({
  breadcrumb,
  title,
  summary,
  details,
  className,
  ...rest
}: EditorSheetProps): ReactNode {
  return (
    <section {...rest} className={cx("sv-notes-editor-sheet", className)}>
      {slot("div", "sv-notes-editor-sheet__breadcrumb", breadcrumb)}
      <div className="sv-notes-editor-sheet__title">
        <div className="sv-notes-editor-sheet__title-copy">{title}</div>
      </div>
      {slot("div", "sv-notes-editor-sheet__summary", summary)}
      {slot("div", "sv-notes-editor-sheet__details", details)}
    </section>
  );
}

export const NotesEditorSheetGrid = part("div", "sv-notes-editor-sheet-grid");
export const NotesEditorSheetChips = part("div", "sv-notes-editor-sheet-chips");

type EditorSheetRowProps = Props<"div", { label: ReactNode; value: ReactNode; tone: string }>;

export function NotesEditorSheetRow({
  label,
  value,
  tone = "default",
  className,
  ...rest
}: EditorSheetRowProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-editor-sheet-row", `is-${tone}`, className)}>
      <div className="sv-notes-editor-sheet-row__label">{label}</div>
      <div className="sv-notes-editor-sheet-row__value">{value}</div>
    </div>
  );
}

export function NotesEditorSheetChip({
  dashed = false,
  className,
  ...rest
}: Props<"span", { dashed: boolean }>): ReactNode {
  const name = cx("sv-notes-editor-sheet-chip", dashed && "is-dashed", className);
  return <span {...rest} className={name} />;
}

export function NotesToolbarButton({
  active = false,
  type = "button",
  className,
  ...rest
}: Props<"button", { active: boolean }>): ReactNode {
  const name = cx("sv-notes-toolbar-button", active && "is-active", className);
  return <button type={type} {...rest} className={name} />;
}

const BUTTON = { type: "button" } as const;

export const NotesToolbarDivider = part("div", "sv-notes-editor-toolbar__divider", {
  "aria-hidden": true,
});
export const NotesToolbarSelect = part("select", "sv-notes-editor-toolbar__select");
export const NotesToolbarTextAction = part(
  "button",
  "sv-notes-editor-toolbar__text-action",
  BUTTON,
);
export const NotesToolbarPrimaryAction = part("button", "sv-notes-editor-toolbar__insert", BUTTON);
export const NotesToolbarStat = part("div", "sv-notes-editor-toolbar__stat");

type ContextReferenceRowProps = Props<
  "button",
  {
    icon: ReactNode;
    label: ReactNode;
    kind: ReactNode;
    preview: ReactNode;
    chevron: ReactNode;
    unlinked: boolean;
  }
>;

export function NotesContextReferenceRow({
  icon,
  label,
  kind,
  preview,
  chevron,
  unlinked = false,
  type = "button",
  className,
  ...rest
}: ContextReferenceRowProps): ReactNode {
  const own = cx("sv-notes-context-reference-row", unlinked ? "is-unlinked" : "is-linked");
  return (
    <button type={type} {...rest} className={cx(own, className)}>
      {slot("span", "sv-notes-context-reference-row__icon", icon)}
      <span className="sv-notes-context-reference-row__main">
        <span className="sv-notes-context-reference-row__topline">
          <span className="sv-notes-context-reference-row__label">{label}</span>
          <span className="sv-notes-context-reference-row__kind">{kind}</span>
        </span>
        {slot("span", "sv-notes-context-reference-row__preview", preview)}
      </span>
      {slot("span", "sv-notes-context-reference-row__chevron", chevron)}
    </button>
  );
}

type ContextTabRailProps<Value extends string> = Props<
  "div",
  { active: Value; ariaLabel: string },
  {
    tabs: readonly { readonly value: Value; readonly label: ReactNode; readonly count?: number }[];
    onChange: (value: Value) => void;
  }
>;

export function NotesContextTabRail<Value extends string>({
  tabs,
  active,
  onChange,
  ariaLabel = "Note context tabs",
  className,
  ...rest
}: ContextTabRailProps<Value>): ReactNode {
  const name = cx("sv-notes-context-tab-rail", className);
  return (
    <div role="tablist" aria-label={ariaLabel} {...rest} className={name}>
      {tabs.map(({ value, label, count }) => (
        <TabChoice key={value} isActive={value === active} onClick={() => onChange(value)}>
          <span>{label}</span>
          {slot("span", "sv-notes-context-tab-rail__count", count)}
        </TabChoice>
      ))}
    </div>
  );
}

type ScriptureCardProps = Props<
  "button",
  {
    ordinal: ReactNode;
    reference: ReactNode;
    text: ReactNode;
    actionLabel: ReactNode;
    solo: boolean;
    referenceClassName: string;
    textClassName: string;
  }
>;

export function NotesScriptureCard({
  ordinal,
  reference,
  text,
  actionLabel = "Open in Passage",
  solo = false,
  referenceClassName,
  textClassName,
  type = "button",
  className,
  ...rest
}: ScriptureCardProps): ReactNode {
  const name = cx("sv-notes-scripture-card", solo && "is-solo", className);
  return (
    <button type={type} {...rest} className={name}>
      <span className="sv-notes-scripture-card__head">
        {slot("span", "sv-notes-scripture-card__ordinal", ordinal)}
        <span className={cx("sv-notes-scripture-card__ref", referenceClassName)}>{reference}</span>
      </span>
      <span className={cx("sv-notes-scripture-card__text", textClassName)}>{text}</span>
      {slot("span", "sv-notes-scripture-card__action", actionLabel)}
    </button>
  );
}
