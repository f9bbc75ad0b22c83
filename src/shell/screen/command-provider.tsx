import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { raiseKeyboard } from "../../platform/keyboard/raise-keyboard";
import { createLateModule, useLateModule } from "../../ui/common/late-module";

interface CommandOptions {
  /** The place that opens the sheet. */
  readonly source?: string;
  readonly initialQuery?: string;
}

interface MobileCommand {
  openCommand(options?: CommandOptions): void;
  closeCommand(): void;
}

const CommandContext = createContext<MobileCommand>({ openCommand() {}, closeCommand() {} });
const COMMAND_SHEET = createLateModule(() => import("./command-sheet"));

/** Lets any view open the sheet that searches Discover. */
export function MobileCommandProvider({ children }: { readonly children: ReactNode }): ReactNode {
  const [source, setSource] = useState<string | null>(null);
  const [query, setQuery] = useState("");
  const command = useMemo<MobileCommand>(
    () => ({
      openCommand(options) {
        raiseKeyboard();
        setSource(options?.source ?? "global");
        setQuery(options?.initialQuery ?? "");
      },
      closeCommand: () => setSource(null),
    }),
    [],
  );
  const sheet = useLateModule(COMMAND_SHEET, source !== null);
  return (
    <CommandContext value={command}>
      {children}
      {sheet && source !== null && (
        <sheet.CommandSheet
          source={source}
          query={query}
          onChangeQuery={setQuery}
          onClose={command.closeCommand}
        />
      )}
    </CommandContext>
  );
}

export function useMobileCommand(): MobileCommand {
  return useContext(CommandContext);
}
