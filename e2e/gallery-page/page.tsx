import { browserKeyValueStore } from "../../src/platform/kv/browser";
import { keyValueStore } from "../../src/platform/kv/kv";
import { mountApp } from "../../src/platform/mount";
import { SheetModalHost } from "../../src/platform/sheet/modal-host";
import "../../src/app/fonts.css";

keyValueStore.install(browserKeyValueStore);
// The theme reads what is stored as its modules load.
const { GalleryScreen } = await import("../../src/ui/gallery/gallery-screen");
const { KeyboardRailHostProvider } = await import("../../src/ui/sheets/keyboard-rails");
mountApp(
  <KeyboardRailHostProvider>
    <SheetModalHost>
      <GalleryScreen />
    </SheetModalHost>
  </KeyboardRailHostProvider>,
);
