import type { MouseEvent, ReactNode } from "react";
import { cx, type Inputs, type Props, part, slot } from "./elements";
import { SectionEyebrow, Surface } from "./primitives";

export const StudyShell = {
  Root: part(Surface, "sv-study-panel", { as: "section" }),
  Head: part("div", "sv-study-panel__head"),
  TitleBar: part("div", "sv-study-panel__titlebar"),
  Title: part(SectionEyebrow, "sv-study-panel__title"),
  ClearAction: part("button", "sv-study-panel__clear", { type: "button" }),
  Trail: part("div", "sv-study-panel__trail"),
  Body: part("div", "sv-study-panel__body"),
};

type Click = (event: MouseEvent<HTMLButtonElement>) => void;

type StudyPanelProps = Inputs<{
  title: ReactNode;
  clearLabel: ReactNode;
  onClear: Click;
  trail: ReactNode;
  className: string;
  children: ReactNode;
}>;

export function StudyPanel({
  title = "Study Trail",
  clearLabel = "Clear",
  onClear,
  trail,
  className,
  children,
}: StudyPanelProps): ReactNode {
  return (
    <StudyShell.Root className={className}>
      <StudyShell.Head>
        <StudyShell.TitleBar>
          <StudyShell.Title>{title}</StudyShell.Title>
          {onClear && (
            <StudyShell.ClearAction onClick={onClear}>{clearLabel}</StudyShell.ClearAction>
          )}
        </StudyShell.TitleBar>
        {slot(StudyShell.Trail, null, trail)}
      </StudyShell.Head>
      <StudyShell.Body>{children}</StudyShell.Body>
    </StudyShell.Root>
  );
}

type StudyRailProps = Props<
  "aside",
  { trail: ReactNode; actions: ReactNode; bodyClassName: string }
>;

export function StudyRail({
  trail,
  actions,
  bodyClassName,
  className,
  children,
  ...rest
}: StudyRailProps): ReactNode {
  return (
    <aside {...rest} className={cx("sv-study-rail", className)}>
      {Boolean(trail || actions) && (
        <div className="sv-study-rail__head">
          <div className="sv-study-rail__trail">{trail}</div>
          {slot("div", "sv-study-rail__actions", actions)}
        </div>
      )}
      <div className={cx("sv-study-rail__body", bodyClassName)}>{children}</div>
    </aside>
  );
}

type StudyRailGroupProps = Props<
  "section",
  { reference: ReactNode; countLabel: ReactNode; summary: ReactNode }
>;

export function StudyRailGroup({
  reference,
  countLabel,
  summary,
  className,
  children,
  ...rest
}: StudyRailGroupProps): ReactNode {
  return (
    <section {...rest} className={cx("sv-study-rail-group", className)}>
      <div className="sv-study-rail-group__head">
        <div className="sv-study-rail-group__reference">{reference}</div>
        {slot("div", "sv-study-rail-group__count", countLabel)}
        {slot("div", "sv-study-rail-group__summary", summary)}
      </div>
      <div className="sv-study-rail-group__body">{children}</div>
    </section>
  );
}

type VerseGroupProps = Props<
  "section",
  { reference: ReactNode; count: ReactNode; action: ReactNode }
>;

export function ScriptureStudyVerseGroup({
  reference,
  count,
  action,
  className,
  children,
  ...rest
}: VerseGroupProps): ReactNode {
  return (
    <section {...rest} className={cx("sv-scripture-study-group", className)}>
      <div className="sv-scripture-study-group__header">
        <span className="sv-scripture-study-group__dot" aria-hidden="true" />
        <span className="sv-scripture-study-group__reference">{reference}</span>
        {slot("span", "sv-scripture-study-group__count", count)}
        {slot("span", "sv-scripture-study-group__action", action)}
      </div>
      <div className="sv-scripture-study-group__body">{children}</div>
    </section>
  );
}

type StudyRailItemProps = Props<
  "article",
  {
    title: ReactNode;
    meta: ReactNode;
    caption: ReactNode;
    icon: ReactNode;
    badge: ReactNode;
    actions: ReactNode;
    open: boolean;
    tone: string;
    onToggle: Click;
    bodyClassName: string;
  }
>;

export function StudyRailItem({
  title,
  meta,
  caption,
  icon,
  badge,
  actions,
  open = false,
  tone = "neutral",
  onToggle,
  bodyClassName,
  className,
  children,
  ...rest
}: StudyRailItemProps): ReactNode {
  const own = cx("sv-study-rail-item", `sv-study-rail-item--${tone}`, open && "is-open");
  const heading = (
    <>
      {slot("span", "sv-study-rail-item__icon", icon)}
      <div className="sv-study-rail-item__identity">
        <div className="sv-study-rail-item__title">{title}</div>
        {Boolean(meta || caption) && (
          <div className="sv-study-rail-item__meta">
            {slot("span", null, meta)}
            {slot("span", null, caption)}
          </div>
        )}
      </div>
      <div className="sv-study-rail-item__tail">
        {slot("span", "sv-study-rail-item__badge", badge)}
        <span className="sv-study-rail-item__chevron">⌄</span>
      </div>
    </>
  );
  return (
    <article {...rest} className={cx(own, className)}>
      <div className="sv-study-rail-item__head">
        {onToggle ? (
          <button type="button" className="sv-study-rail-item__toggle" onClick={onToggle}>
            {heading}
          </button>
        ) : (
          <div className="sv-study-rail-item__toggle">{heading}</div>
        )}
        {slot("div", "sv-study-rail-item__actions", actions)}
      </div>
      <div className={cx("sv-study-rail-item__body", bodyClassName)}>{children}</div>
    </article>
  );
}

type ContextPreviewCardProps = Props<
  "button",
  {
    title: ReactNode;
    meta: ReactNode;
    caption: ReactNode;
    icon: ReactNode;
    action: ReactNode;
    active: boolean;
    tone: string;
    variant: string;
  }
>;

export function ContextPreviewCard({
  title,
  meta,
  caption,
  icon,
  action,
  active = false,
  tone = "neutral",
  variant = "default",
  type = "button",
  className,
  children,
  ...rest
}: ContextPreviewCardProps): ReactNode {
  const name = cx(
    "sv-context-preview-card",
    `sv-context-preview-card--${tone}`,
    variant === "reference" && "is-reference",
    active && "is-active",
    className,
  );
  return (
    <button type={type} {...rest} className={name}>
      <div className="sv-context-preview-card__head">
        {slot("span", "sv-context-preview-card__icon", icon)}
        <div className="sv-context-preview-card__identity">
          <div className="sv-context-preview-card__title">{title}</div>
          {slot("div", "sv-context-preview-card__meta", meta)}
        </div>
        {slot("span", "sv-context-preview-card__action", action)}
      </div>
      {slot("div", "sv-context-preview-card__caption", caption)}
      {slot("div", "sv-context-preview-card__body", children)}
    </button>
  );
}

type LexiconIdentityStripProps = Props<
  "div",
  {
    original: ReactNode;
    transliteration: ReactNode;
    pronunciation: ReactNode;
    originalLabel: ReactNode;
    transliterationLabel: ReactNode;
    pronunciationLabel: ReactNode;
  }
>;

export function LexiconIdentityStrip({
  original,
  transliteration,
  pronunciation,
  originalLabel = "Original",
  transliterationLabel = "Translit",
  pronunciationLabel = "Pronounce",
  className,
  ...rest
}: LexiconIdentityStripProps): ReactNode {
  return (
    <div {...rest} className={cx("sv-lexicon-identity-strip", className)}>
      <IdentityCell label={originalLabel} value={original} />
      <IdentityCell label={transliterationLabel} value={transliteration} />
      <IdentityCell
        label={pronunciationLabel}
        value={pronunciation}
        className="sv-lexicon-identity-strip__cell--accent"
      />
    </div>
  );
}

type IdentityCellProps = Inputs<{ label: ReactNode; value: ReactNode; className: string }>;

function IdentityCell({ label, value, className }: IdentityCellProps): ReactNode {
  return (
    <Surface tone="sheet" className={cx("sv-lexicon-identity-strip__cell", className)}>
      <div className="sv-lexicon-identity-strip__label">{label}</div>
      <div className="sv-lexicon-identity-strip__value">{value ?? "—"}</div>
    </Surface>
  );
}
