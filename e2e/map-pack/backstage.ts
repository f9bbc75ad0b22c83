export const mapPackBackstage = {
  /** What the Atlas would start from, read through the browser's own database worker. */
  async readAtlas() {
    const { getAtlasActivationSnapshot } = await import("../../src/repositories/map/snapshot");
    const { getWorldEntityDetail } = await import(
      "../../src/repositories/map/detail/entity-detail"
    );
    const { getMapBasemapPayload } = await import("../../src/repositories/map/basemap");
    const { browsePlaces, routes } = await getAtlasActivationSnapshot();
    const paul = await getWorldEntityDetail({ category: "person", id: "person:Paul" });
    return {
      firstPlace: browsePlaces[0]?.title,
      routes: routes.map(({ route }) => route.title),
      paulsMap: paul?.map.surfaceKind,
      hasGround: (await getMapBasemapPayload()) !== null,
    };
  },
};
