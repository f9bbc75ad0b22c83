import type { ComponentProps, ReactNode } from "react";
import { Choice, TabChoice } from "./choice";
import { cx, type Props, slot } from "./elements";

type IndexShellProps = Props<"section", { title: ReactNode; subtitle: ReactNode }>;

export function JournalIndexShell({
  title,
  subtitle,
  className,
  children,
  ...rest
}: IndexShellProps): ReactNode {
  return (
    <section {...rest} className={cx("sv-journal-index", className)}>
      <header className="sv-journal-index__head">
        <h1>{title}</h1>
        {slot("p", null, subtitle)}
      </header>
      {children}
    </section>
  );
}

export function JournalIndexWorkspace({
  aside,
  className,
  children,
  ...rest
}: Props<"section", { aside: ReactNode }>): ReactNode {
  return (
    <section {...rest} className={cx("sv-journal-index-workspace", className)}>
      <div className="sv-journal-index-workspace__main">{children}</div>
      {slot("aside", "sv-journal-index-workspace__aside", aside)}
    </section>
  );
}

export function JournalDaySection({
  title,
  className,
  children,
  ...rest
}: Props<"section", { title: ReactNode }>): ReactNode {
  return (
    <section {...rest} className={cx("sv-journal-day", className)}>
      <h2 className="sv-journal-day__title">{title}</h2>
      {children}
    </section>
  );
}

export function JournalEmptyState({
  title,
  body,
  className,
  ...rest
}: Props<"div", { title: ReactNode; body: ReactNode }>): ReactNode {
  return (
    <div {...rest} className={cx("sv-journal-empty", className)}>
      <h2>{title}</h2>
      {slot("p", null, body)}
    </div>
  );
}

type IndexTabsProps<Value extends string> = Props<
  "div",
  { value: Value },
  {
    options: readonly {
      readonly value: Value;
      readonly label: ReactNode;
      readonly count?: number | null;
    }[];
    onChange: (value: Value) => void;
  }
>;

export function JournalIndexTabs<Value extends string>({
  value,
  options,
  onChange,
  className,
  ...rest
}: IndexTabsProps<Value>): ReactNode {
  return (
    <div role="tablist" {...rest} className={cx("sv-journal-index-tabs", className)}>
      {options.map((tab) => (
        <TabChoice
          key={tab.value}
          isActive={tab.value === value}
          onClick={() => onChange(tab.value)}
        >
          <span>{tab.label}</span>
          {tab.count !== undefined && tab.count !== null && (
            <span className="sv-journal-index-tabs__count">{tab.count}</span>
          )}
        </TabChoice>
      ))}
    </div>
  );
}

type CollectionFiltersProps<Value extends string> = Props<
  "div",
  { value: Value; label: ReactNode },
  {
    options: readonly { readonly value: Value; readonly label: ReactNode }[];
    onChange: (value: Value) => void;
  }
>;

export function JournalCollectionFilters<Value extends string>({
  value,
  options,
  onChange,
  label = "Collections",
  className,
  ...rest
}: CollectionFiltersProps<Value>): ReactNode {
  return (
    <div {...rest} className={cx("sv-journal-collections", className)}>
      <span className="sv-journal-collections__label">{label}</span>
      <div className="sv-journal-collections__list">
        {options.map((collection) => (
          <Choice
            key={collection.value}
            isActive={collection.value === value}
            onClick={() => onChange(collection.value)}
          >
            {collection.label}
          </Choice>
        ))}
      </div>
    </div>
  );
}

export function JournalFinderPane({
  title,
  search,
  className,
  children,
  ...rest
}: Props<"aside", { title: ReactNode; search: ReactNode }>): ReactNode {
  return (
    <aside {...rest} className={cx("sv-journal-finder", className)}>
      <div className="sv-journal-finder__title">{title}</div>
      {slot("div", "sv-journal-finder__search", search)}
      {slot("div", "sv-journal-finder__body", children)}
    </aside>
  );
}

type FinderRowProps = Props<"div", { icon: ReactNode; label: ReactNode; meta: ReactNode }>;

export function JournalFinderRow({
  icon,
  label,
  meta,
  className,
  ...rest
}: FinderRowProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-journal-finder__row", className)}>
      {slot("span", "sv-journal-finder__row-icon", icon)}
      <strong>{label}</strong>
      {slot("span", "sv-journal-finder__row-meta", meta)}
    </div>
  );
}

type CaptureCardProps = Props<
  "div",
  {
    value: string;
    onChange: (text: string) => void;
    placeholder: string;
    footerHint: ReactNode;
    inputProps: ComponentProps<"input">;
    actions: ReactNode;
  }
>;

export function JournalCaptureCard({
  value,
  onChange,
  placeholder,
  footerHint,
  inputProps,
  actions,
  className,
  ...rest
}: CaptureCardProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-journal-capture", className)}>
      <input
        {...inputProps}
        value={value}
        placeholder={placeholder}
        onChange={onChange && ((event) => onChange(event.target.value))}
      />
      {Boolean(actions || footerHint) && (
        <div className="sv-journal-capture__footer">
          <div className="sv-journal-capture__actions">{actions}</div>
          {slot("span", "sv-journal-capture__hint", footerHint)}
        </div>
      )}
    </div>
  );
}

export function JournalCaptureAction({
  icon,
  label,
  type = "button",
  className,
  children,
  ...rest
}: Props<"button", { icon: ReactNode; label: ReactNode }>): ReactNode {
  return (
    <button type={type} {...rest} className={cx("sv-journal-capture__action", className)}>
      {slot("span", "sv-journal-capture__action-icon", icon)}
      <span>{label}</span>
      {children}
    </button>
  );
}

export function JournalSlipTray({
  scrolls = false,
  className,
  children,
  ...rest
}: Props<"div", { scrolls: boolean }>): ReactNode {
  const name = cx("sv-journal-slip-tray-wrap", scrolls && "is-scrolls", className);
  return (
    <div {...rest} className={name}>
      <div className="sv-journal-slip-tray">{children}</div>
    </div>
  );
}

type SlipCardProps = Props<
  "button",
  {
    kind: ReactNode;
    icon: ReactNode;
    reference: ReactNode;
    status: ReactNode;
    when: ReactNode;
    body: ReactNode;
    aged: boolean;
    full: boolean;
  }
>;

export function JournalSlipCard({
  kind,
  icon,
  reference,
  status,
  when,
  body,
  aged = false,
  full = false,
  type = "button",
  className,
  ...rest
}: SlipCardProps): ReactNode {
  const name = cx("sv-journal-slip", aged && "is-aged", full && "is-full", className);
  return (
    <button type={type} {...rest} className={name}>
      <div className="sv-journal-slip__meta">
        {slot("span", "sv-journal-slip__glyph", icon)}
        <span>{kind}</span>
        {slot("span", "sv-journal-slip__chip", reference)}
        {slot("span", "sv-journal-slip__status", status)}
        {slot("span", "sv-journal-slip__when", when)}
      </div>
      <div className="sv-journal-slip__body">{body}</div>
    </button>
  );
}

type NoteLineProps = Props<
  "button",
  {
    icon: ReactNode;
    title: ReactNode;
    summary: ReactNode;
    meta: ReactNode;
    affordance: ReactNode;
  }
>;

export function JournalNoteLine({
  icon,
  title,
  summary,
  meta,
  affordance,
  type = "button",
  className,
  ...rest
}: NoteLineProps): ReactNode {
  return (
    <button type={type} {...rest} className={cx("sv-journal-line", className)}>
      {slot("span", "sv-journal-line__glyph", icon)}
      <span className="sv-journal-line__title">{title}</span>
      {slot("span", "sv-journal-line__summary", summary)}
      {slot("span", "sv-journal-line__meta", meta)}
      {slot("span", "sv-journal-line__affordance", affordance)}
    </button>
  );
}
