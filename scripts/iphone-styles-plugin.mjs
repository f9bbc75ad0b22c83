/** The bundler sees to the rest, but cannot look into a variable. */
const LOST_ON_IPHONES = /(?<![\w-])text-decoration:[^;}]*var\([^;}]*/;

/**
 * Refuses a style sheet with a line that no iPhone would draw: all its browsers take only the line
 * itself in `text-decoration`, and drop the declaration when a variable brings more.
 * @returns {import("vite").Plugin}
 */
export function iphoneStylesPlugin() {
  return {
    name: "iphone-styles",
    apply: "build",
    enforce: "post",
    generateBundle(_options, bundle) {
      for (const { fileName, source } of Object.values(bundle)) {
        const [lost] = (fileName.endsWith(".css") && LOST_ON_IPHONES.exec(String(source))) || [];
        if (lost) this.error(`iPhones don't know "${lost}". Write its longhands.`);
      }
    },
  };
}
