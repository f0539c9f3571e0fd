import { game } from '#engine';
import type { GameCfg } from '#script/data/GameCfg.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { getJson } from './platform/http.ts';

/** Versions of the tables that are built in. */
const builtIn: Record<string, number> = {
  commonData: 1000,
  gmData: 1039,
  levelTypeData: 1046,
  H5_levelTypeData: 1004,
};

/** The configuration with those tables that are newer on the CDN; null where there is none. Start-up does not ask for it. */
export async function loadGameCfg(cfg: GameCfg): Promise<GameCfg | null> {
  const row = GlobalData.curPlatformCfg;
  if (!row?.cosRootKey || !settings.cdnUrl) return null;
  const folder = `${settings.cdnUrl}/${row.cosRootKey}/${row.version}`;
  const manifest = await getJson(`${folder}/cfgVersion.json?a=${game.now().getTime()}`);
  const { version, cfgList } = manifest as { version: number; cfgList: Record<string, number> };
  const newer = Object.keys(cfgList).filter((table) => Number(cfgList[table]) > (builtIn[table] ?? -1));
  const tables = await Promise.all(
    newer.map(async (table) => [table, await getJson(`${folder}/jsonCfg/${encodeURIComponent(table)}.json`)]),
  );
  return { ...cfg, ...Object.fromEntries(tables), version, cfgVersion: version };
}
