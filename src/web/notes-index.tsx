import type { ReactNode } from "react";
import { Choice } from "./choice";
import { cx, type Props, part, slot } from "./elements";

type NotesModeTabsProps = Props<
  "div",
  {
    active: string;
    onNotes: () => void;
    onAnnotations: () => void;
    notesTestId: string;
    annotationsTestId: string;
  }
>;

export function NotesModeTabs({
  active,
  onNotes,
  onAnnotations,
  notesTestId,
  annotationsTestId,
  className,
  ...rest
}: NotesModeTabsProps): ReactNode {
  return (
    <div
      role="group"
      aria-label="Notes view"
      {...rest}
      className={cx("sv-notes-mode-tabs", className)}
    >
      <Choice isActive={active === "notes"} data-testid={notesTestId} onClick={onNotes}>
        Notes
      </Choice>
      <Choice
        isActive={active === "annotations"}
        data-testid={annotationsTestId}
        onClick={onAnnotations}
      >
        Annotations
      </Choice>
    </div>
  );
}

type NotesIndexHeaderProps = Props<
  "div",
  { title: ReactNode; subtitle: ReactNode; actions: ReactNode }
>;

export function NotesIndexHeader({
  title,
  subtitle,
  actions,
  className,
  ...rest
}: NotesIndexHeaderProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-index-head", className)}>
      <h1>{title}</h1>
      {slot("p", null, subtitle)}
      {actions}
    </div>
  );
}

type NotesIndexSearchProps = Props<
  "input",
  {
    icon: ReactNode;
    /** Only shown: the caller binds the key. */
    shortcut: ReactNode;
    wrapperClassName: string;
  },
  { onChange: (text: string) => void }
>;

export function NotesIndexSearch({
  icon,
  shortcut = "/",
  onChange,
  wrapperClassName,
  ...rest
}: NotesIndexSearchProps): ReactNode {
  return (
    <div className={cx("sv-notes-index-search", wrapperClassName)}>
      {icon}
      <input {...rest} onChange={(event) => onChange(event.target.value)} />
      {slot("kbd", null, shortcut)}
    </div>
  );
}

type NotesIndexEntryProps = Props<
  "button",
  {
    date: ReactNode;
    title: ReactNode;
    reference: ReactNode;
    metadata: ReactNode;
    summary: ReactNode;
    count: ReactNode;
    countLabel: string;
  }
>;

export function NotesIndexEntry({
  date,
  title,
  reference,
  metadata,
  summary,
  count,
  countLabel,
  type = "button",
  className,
  ...rest
}: NotesIndexEntryProps): ReactNode {
  return (
    <button type={type} {...rest} className={cx("sv-notes-index-entry", className)}>
      <span className="sv-notes-index-entry__date">{date}</span>
      <span className="sv-notes-index-entry__main">
        <span className="sv-notes-index-entry__title">{title}</span>
        {Boolean(reference || metadata) && (
          <span className="sv-notes-index-entry__meta">
            {slot("span", "sv-notes-index-entry__ref", reference)}
            {Boolean(reference && metadata) && <span aria-hidden="true"> · </span>}
            {metadata}
          </span>
        )}
        {slot("span", "sv-notes-index-entry__summary", summary)}
      </span>
      {Boolean(count) && (
        // biome-ignore lint/a11y/useAriaPropsSupportedByRole: it speaks as part of the button's name.
        <span className="sv-notes-index-entry__count" aria-label={countLabel}>
          {count}
        </span>
      )}
    </button>
  );
}

type NotesFilterCardProps = Props<"div", { title: ReactNode; clearAction: ReactNode }>;

export function NotesFilterCard({
  title = "Filter & Sort",
  clearAction,
  className,
  children,
  ...rest
}: NotesFilterCardProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-filter-card", className)}>
      <div className="sv-notes-filter-card__head">
        <span>{title}</span>
        {clearAction}
      </div>
      {children}
    </div>
  );
}

type NotesFilterSectionProps = Props<"div", { label: ReactNode }>;

export function NotesFilterSection({
  label,
  className,
  children,
  ...rest
}: NotesFilterSectionProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-filter-section", className)}>
      <div className="sv-notes-filter-section__label">{label}</div>
      {children}
    </div>
  );
}

type NotesSegmentedControlProps<Value extends string> = Props<
  "div",
  { value: Value; ariaLabel: string },
  {
    options: readonly { readonly value: Value; readonly label: ReactNode }[];
    onChange: (value: Value) => void;
  }
>;

export function NotesSegmentedControl<Value extends string>({
  options,
  value,
  onChange,
  ariaLabel,
  className,
  ...rest
}: NotesSegmentedControlProps<Value>): ReactNode {
  return (
    <div
      role="group"
      aria-label={ariaLabel}
      {...rest}
      className={cx("sv-notes-segment", className)}
    >
      {options.map((option) => (
        <Choice
          key={option.value}
          isActive={option.value === value}
          onClick={() => onChange(option.value)}
        >
          {option.label}
        </Choice>
      ))}
    </div>
  );
}

type NotesTagFiltersProps = Props<
  "div",
  { emptyLabel: ReactNode },
  {
    tags: readonly { readonly tag: string; readonly count?: number | null }[];
    selectedTags: readonly string[];
    onToggleTag: (tag: string) => void;
  }
>;

export function NotesTagFilters({
  tags,
  selectedTags,
  onToggleTag,
  emptyLabel = "Tags will appear here once notes have them.",
  className,
  ...rest
}: NotesTagFiltersProps): ReactNode {
  if (tags.length === 0) return <p className="sv-notes-filter-empty">{emptyLabel}</p>;
  return (
    <div {...rest} className={cx("sv-notes-tag-filters", className)}>
      {tags.map(({ tag, count }) => (
        <Choice key={tag} isActive={selectedTags.includes(tag)} onClick={() => onToggleTag(tag)}>
          {tag}
          {typeof count === "number" && <span>{count}</span>}
        </Choice>
      ))}
    </div>
  );
}

type NotesEmptyStateProps = Props<"div", { title: ReactNode; body: ReactNode; action: ReactNode }>;

export function NotesEmptyState({
  title,
  body,
  action,
  className,
  ...rest
}: NotesEmptyStateProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-empty-state", className)}>
      <h2>{title}</h2>
      <p>{body}</p>
      {action}
    </div>
  );
}

type NotesBrowserHeaderProps = Props<
  "div",
  { title: ReactNode; summary: ReactNode; actions: ReactNode }
>;

export function NotesBrowserHeader({
  title,
  summary,
  actions,
  className,
  ...rest
}: NotesBrowserHeaderProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-notes-browser-header", className)}>
      <div className="sv-notes-browser-header__copy">
        <div className="sv-notes-browser-header__title">{title}</div>
        {slot("p", null, summary)}
      </div>
      {slot("div", "sv-notes-browser-header__actions", actions)}
    </div>
  );
}

export const NotesIconButton = part("button", "sv-notes-icon-button", { type: "button" });
export const NotesJournalSectionLabel = part("div", "sv-notes-journal-section-label");

type NotesJournalEntryProps = Props<
  "div",
  {
    date: ReactNode;
    title: ReactNode;
    metadata: ReactNode;
    summary: ReactNode;
    openLabel: ReactNode;
    selectedControl: ReactNode;
    chevron: ReactNode;
    deleteAction: ReactNode;
    active: boolean;
    selected: boolean;
  }
>;

export function NotesJournalEntry({
  date,
  title,
  metadata,
  summary,
  openLabel,
  selectedControl,
  chevron,
  deleteAction,
  active = false,
  selected = false,
  className,
  children,
  ...rest
}: NotesJournalEntryProps): ReactNode {
  const own = cx("sv-notes-journal-entry", active && "is-active", selected && "is-selected");
  return (
    <div {...rest} className={cx(own, className)}>
      {slot("div", "sv-notes-journal-entry__select", selectedControl)}
      <span className="sv-notes-journal-entry__date">{date}</span>
      <div className="sv-notes-journal-entry__main">
        <span className="sv-notes-journal-entry__title">{title}</span>
        {slot("span", "sv-notes-journal-entry__meta", metadata)}
        {slot("span", "sv-notes-journal-entry__summary", summary)}
        {children}
      </div>
      {slot("span", "sv-notes-journal-entry__open", openLabel)}
      {slot("span", "sv-notes-journal-entry__chevron", chevron)}
      {deleteAction}
    </div>
  );
}
