const STYLE = `
:root { color-scheme: light dark; --ground: #f8f3ea; --ink: #221d18; --body: #544c42; --rule: #ddd4c8; --accent: #9a500e; }
@media (prefers-color-scheme: dark) {
  :root { --ground: #100f0f; --ink: #cecdc3; --body: #b7b5ac; --rule: #343331; --accent: #d0a215; }
}
body { max-width: 42rem; margin: 0 auto; padding: 2.5rem 1.25rem 4rem; background: var(--ground);
  color: var(--body); font: 1rem/1.55 system-ui, sans-serif; overflow-wrap: anywhere; }
h1, h2, h3 { color: var(--ink); font-family: Georgia, serif; font-weight: 400; line-height: 1.2; }
h1 { margin: 0.4rem 0 1rem; font-size: 2.25rem; }
h2 { margin: 2.5rem 0 0.75rem; font-size: 1.5rem; }
h3 { margin: 0; font-size: 1.15rem; }
header { color: var(--accent); font-size: 0.75rem; font-weight: 700; letter-spacing: 0.12em; text-transform: uppercase; }
article { padding: 1.1rem 0; border-top: 1px solid var(--rule); }
article p { margin: 0.4rem 0 0; font-size: 0.93rem; }
a { color: var(--accent); }`;

/** A page that needs neither the app nor any other file. */
export function renderPage(title: string, content: string): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} · Selvandrine</title>
<link rel="icon" href="/icons/mark.svg">
<style>${STYLE}</style>
<header>Selvandrine</header>
<main>
<h1>${escapeHtml(title)}</h1>
${content}
</main>
</html>
`;
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
