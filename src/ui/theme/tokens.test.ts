import { inflateSync } from "node:zlib";
import { describe, expect, it } from "vitest";
import { getAdaptiveLayoutMode } from "./adaptive-layout";
import { getMobileSurfaceStyle } from "./mobile-surface";
import { getMobileTextStyle } from "./mobile-text";
import { getMobileTheme } from "./mobile-theme";
import { createPaperTheme, getPaperColors, paperGrainTiles } from "./paper-theme";
import { withAlpha } from "./with-alpha";

const light = getMobileTheme("light");
const dark = getMobileTheme("dark");

describe("themes", () => {
  it("share their soft shadow and differ in that of sheets", () => {
    expect(dark.shadow.soft).toEqual(light.shadow.soft);
    expect(dark.shadow.sheet).toMatchObject({ color: "#000000", opacity: 0.42, radius: 16 });
    expect([light.color.sheetFold, dark.color.sheetFold]).toEqual(["#e5ded1", "#292929"]);
  });

  it("lay paper on another ground without touching the shared colours", () => {
    const fonts = { sans: "a", reading: "b", display: "c" };
    expect(createPaperTheme("dark", fonts, "#100F0F").colors.linen).toBe("#100F0F");
    expect(createPaperTheme("dark", fonts).colors).toEqual(getPaperColors("dark"));
    expect(Object.keys(getPaperColors("light"))).toHaveLength(19);
  });

  it.each([
    ["light", [120, 95, 55], [15, 7, 7, 7]],
    ["dark", [230, 222, 205], [5, 2, 10, 2]],
  ] as const)("hold one speck of grain in a clear tile (%s)", (mode, color, alphas) => {
    const png = Buffer.from(paperGrainTiles[mode].split(",")[1] ?? "", "base64");
    const data = png.indexOf("IDAT");
    const rows = inflateSync(png.subarray(data + 4, data + 4 + png.readUInt32BE(data - 4)));
    const specks = Array.from({ length: 64 }, (_, index) => {
      const start = Math.floor(index / 8) * 33 + 1 + (index % 8) * 4;
      return { index, pixel: [...rows.subarray(start, start + 4)] };
    }).filter(({ pixel }) => pixel[3] !== 0);
    expect(specks).toEqual(
      [9, 10, 17, 18].map((index, place) => ({ index, pixel: [...color, alphas[place]] })),
    );
  });
});

it("styles surfaces by tone, border, radius and elevation", () => {
  expect(getMobileSurfaceStyle({ theme: light })).toEqual({
    backgroundColor: "#f4f2ed",
    borderStyle: "solid",
    borderColor: "#e0dfdd",
    borderWidth: 1,
    borderRadius: 16,
  });
  expect(getMobileSurfaceStyle({ theme: light, tone: "sheet" }).borderColor).toBe("#e2dccb");
  expect(getMobileSurfaceStyle({ theme: dark, border: "none", radius: 0 })).toMatchObject({
    borderWidth: 0,
    borderColor: "transparent",
    borderRadius: 0,
  });
});

it("styles text by role, in the given faces where there are any", () => {
  expect(getMobileTextStyle({ theme: light })).toEqual({
    color: "#33291e",
    fontFamily: "serif",
    fontSize: 16,
    lineHeight: 24,
    fontWeight: "400",
    letterSpacing: 0,
  });
  const display = { theme: light, size: "display", family: "ui", tracking: "caps" } as const;
  expect(getMobileTextStyle({ ...display, fontFamilyMap: { ui: "DMSans" } })).toMatchObject({
    fontFamily: "DMSans",
    fontSize: 42,
    lineHeight: 44,
    letterSpacing: 1.92,
  });
  expect(getMobileTextStyle({ ...display, fontFamilyMap: { ui: null } }).fontFamily).toBe("System");
});

it.each([
  [599, "compact"],
  [599.5, "regular"],
  [999, "regular"],
  [1000, "expanded"],
])("lays out a window %s wide as %s", (width, mode) => {
  expect(getAdaptiveLayoutMode(width)).toBe(mode);
});

it.each([
  ["#fff", "rgba(255, 255, 255, 0.5)"],
  ["#1C1B1AFF", "rgba(28, 27, 26, 0.5)"],
  ["rgba(28, 27, 26, 0.96)", "rgba(28, 27, 26, 0.5)"],
  ["tomato", "tomato"],
])("changes the opacity of %s", (color, expected) => {
  expect(withAlpha(color, 0.5)).toBe(expected);
});
