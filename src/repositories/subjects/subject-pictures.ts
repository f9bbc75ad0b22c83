import { getStudyContentSQLiteDatabaseOrNull } from "../../storage/databases/registry";
import { createConnectionCache } from "../connection-cache";
import type { SqlPart } from "../sql-parts";
import { readSubjectRows, readSubjectRowsBeside } from "./subject-reads";

interface LinkRow {
  readonly resource_id: string;
  readonly entity_id: string;
}

/** Articles about the entity whose pictures can stand for its subject, dictionary articles first. */
export function listDiscoverVisualResourceIdsByEntitySync(entityId: string): string[] {
  return entityId ? toIds(readSubjectRows(selectArticlesAbout(entityId))) : [];
}

export async function listDiscoverVisualResourceIdsByEntity(entityId: string): Promise<string[]> {
  return entityId ? toIds(await readSubjectRowsBeside(selectArticlesAbout(entityId))) : [];
}

const cacheOf = createConnectionCache(() => new WeakMap<readonly string[], Promise<LinkRow[]>>());

/**
 * The same, of the articles that have pictures alone. Every card of a rail asks, so one query answers
 * for all entities as long as `illustrated` is the same list.
 */
export async function listIllustratedArticlesAbout(
  entityId: string,
  illustrated: readonly string[],
): Promise<string[]> {
  const study = getStudyContentSQLiteDatabaseOrNull();
  if (!study || illustrated.length === 0) return [];
  const known = cacheOf(study);
  const among = {
    sql: "resource_id IN (SELECT value FROM json_each(?))",
    params: [JSON.stringify(illustrated)],
  };
  const links = known.get(illustrated) ?? readSubjectRowsBeside<LinkRow>(selectLinks(among));
  known.set(illustrated, links);
  links.catch(() => known.delete(illustrated));
  return toIds((await links).filter((link) => link.entity_id === entityId));
}

function selectArticlesAbout(entityId: string): SqlPart {
  return selectLinks({ sql: "CAST(links.value AS TEXT) = ?", params: [entityId] });
}

function selectLinks(condition: SqlPart): SqlPart {
  return {
    sql: `SELECT DISTINCT resource_id, CAST(links.value AS TEXT) AS entity_id
      FROM resource_entries, json_each(payload_json, '$.linkedEntityIds') AS links
      WHERE ${condition.sql} AND EXISTS (
        SELECT 1 FROM dictionary_subject_aliases WHERE alias_kind = 'resource' AND alias_id = resource_id
      )
      ORDER BY
        CASE json_extract(payload_json, '$.resourceKind')
          WHEN 'dictionary' THEN 0 WHEN 'profile' THEN 1 ELSE 2
        END,
        sort_title, resource_id`,
    params: condition.params,
  };
}

function toIds(rows: readonly LinkRow[]): string[] {
  return rows.map((row) => row.resource_id);
}
