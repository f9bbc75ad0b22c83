// Refuses imports that run up the folder order, and React in the folders that hold data.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve, sep } from "node:path";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));

// Lower layers first. The features, which share one, may import each other.
const LAYERS = [
  ["platform"],
  ["contracts"],
  ["core"],
  ["storage"],
  ["repositories"],
  ["ui"],
  ["shell"],
  [
    "reader",
    "study",
    "notes",
    "search",
    "map",
    "atlas",
    "discover",
    "home",
    "overview",
    "themes",
    "longform",
    "entries",
    "settings",
    "library",
    "labs",
    "web",
  ],
  ["app"],
];
const layerOf = new Map(LAYERS.flatMap((names, layer) => names.map((name) => [name, layer])));
const WITHOUT_REACT = new Set(["contracts", "core", "storage", "repositories"]);
const REACT_PACKAGES =
  /^(react|react-dom|react-freeze|motion|lucide-react|@use-gesture|@react-navigation\/core|@tanstack\/react)/;
const IMPORT =
  /(?:^|\n)\s*(?:import|export)\s[^;]*?from\s+["']([^"']+)["']|import\(\s*["']([^"']+)["']\s*\)|(?:^|\n)\s*import\s+["']([^"']+)["']/g;

const problems = [];
for (const file of sourceFiles(join(root, "src"))) {
  const path = relative(join(root, "src"), file);
  const [folder = ""] = path.split(sep);
  const layer = layerOf.get(folder);
  if (layer === undefined) {
    if (path.includes(sep))
      problems.push(`src/${path}: "${folder}" has no place in the folder order`);
    continue;
  }
  const isTest = /\.test\.tsx?$/.test(path);
  const isData = WITHOUT_REACT.has(folder) || path.split(sep).includes("model");
  for (const match of readFileSync(file, "utf8").matchAll(IMPORT)) {
    const target = match[1] ?? match[2] ?? match[3] ?? "";
    if (!target.startsWith(".")) {
      if (isData && REACT_PACKAGES.test(target))
        problems.push(`src/${path}: holds data and imports ${target}`);
      continue;
    }
    const targetPath = relative(join(root, "src"), resolve(dirname(file), target));
    const [targetFolder = ""] = targetPath.split(sep);
    if (targetFolder === "..") {
      if (!isTest) problems.push(`src/${path}: imports ${target} from outside the app`);
      continue;
    }
    const targetLayer = layerOf.get(targetFolder);
    if (targetLayer === undefined) continue;
    const upward = targetLayer > layer;
    const intoPlatform = folder === "contracts" && targetFolder !== "contracts";
    if ((upward || intoPlatform) && !isTest)
      problems.push(`src/${path}: ${folder} may not import from ${targetFolder}`);
  }
}

if (problems.length > 0) {
  console.error(problems.join("\n"));
  console.error(`${problems.length} imports against the folder order`);
  process.exit(1);
}

function* sourceFiles(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sourceFiles(path);
    else if (/\.tsx?$/.test(entry.name)) yield path;
  }
}
