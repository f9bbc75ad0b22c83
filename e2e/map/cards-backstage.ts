export const mapCardsBackstage = {
  /** Late, so that the test build cuts its script as the release does. */
  async showMapCards(count: number): Promise<void> {
    await (await import("./card-wall")).showCardWall(count);
  },
};
