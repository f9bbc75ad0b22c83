import type { ReactNode } from "react";
import type { WorldEntityRef } from "../../contracts/world/entity-ref";
import { Drawing } from "../../platform/view/svg";

interface WorldPersonBustProps {
  readonly gender: WorldEntityRef["gender"];
  readonly size: number;
  readonly color: string;
}

export function WorldPersonBust({ gender, size, color }: WorldPersonBustProps): ReactNode {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <g fill="none" stroke={color} strokeWidth={1.8} strokeLinecap="round">
        {gender === "female" ? (
          <>
            <circle cx={24} cy={18} r={7} />
            <path d="M15.5 25C11 15 16 6.5 24 6.5S37 15 32.5 25" />
            <path d="M10 40.5C10 33 16 28 24 28S38 33 38 40.5" />
          </>
        ) : (
          <>
            <circle cx={24} cy={17} r={8} />
            <path d="M10 40.5C10 32 16 27 24 27S38 32 38 40.5" />
          </>
        )}
      </g>
    </Drawing>
  );
}
