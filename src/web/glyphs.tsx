import type { ReactNode } from "react";

interface GlyphProps {
  /** The side of the square that the path is drawn in. */
  readonly box: number;
  readonly size: number;
  readonly width?: number;
  readonly path: string;
}

function Glyph({ box, size, width = 2, path }: GlyphProps): ReactNode {
  return (
    <svg
      viewBox={`0 0 ${box} ${box}`}
      width={size}
      height={size}
      fill="none"
      stroke="currentColor"
      strokeWidth={width}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
    >
      <path d={path} />
    </svg>
  );
}

export const PaperOpenGlyph = () => <Glyph box={24} size={13} path="M8 17 17 8M10 8h7v7" />;
export const OpenGlyph = () => <Glyph box={24} size={13} path="M6 17 18 5M9 5h9v9" />;
export const ChevronGlyph = () => <Glyph box={20} size={13} path="m7 3 7 7-7 7" />;
export const BackGlyph = () => <Glyph box={20} size={13} path="m13 3-7 7 7 7" />;
export const PersonAvatarGlyph = () => (
  <Glyph
    box={24}
    size={18}
    width={1.8}
    path="M8.5 8a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0M5 20a7 7 0 0 1 14 0"
  />
);
export const PinGlyph = () => (
  <Glyph
    box={24}
    size={16}
    width={1.8}
    path="M12 21s-7-6.2-7-11.5a7 7 0 0 1 14 0C19 14.8 12 21 12 21ZM9.5 9.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0"
  />
);
