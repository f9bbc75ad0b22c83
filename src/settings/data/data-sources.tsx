import { Database, ShieldCheck } from "lucide-react";
import type { ReactNode } from "react";
import {
  SELVANDRINE_DATA_SOURCES_URL,
  SELVANDRINE_PRIVACY_URL,
} from "../../storage/links/site-links";
import { LinkRow } from "./link-row";

export function DataSourcesSettingsSection(): ReactNode {
  return (
    <>
      <LinkRow
        testID="settings-privacy-policy-link"
        glyph={ShieldCheck}
        title="Privacy policy"
        detail="How Selvandrine handles your information"
        meta="Web"
        address={SELVANDRINE_PRIVACY_URL}
        divider
      />
      <LinkRow
        testID="settings-data-sources-link"
        glyph={Database}
        title="Sources & licences"
        detail="Content sources and licensing"
        meta="Web"
        address={SELVANDRINE_DATA_SOURCES_URL}
      />
    </>
  );
}
