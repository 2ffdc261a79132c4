namespace GameModules.ResourceSpending;

/// <summary>Pays out of the wallet: coin by coin at first, then faster and faster.</summary>
internal interface ICurrencySpenderService
{
    /// <summary>
    /// Nothing happens until the routine is run, and whoever stops it stops the paying. What comes first is paid first, as
    /// long as the wallet holds any. <paramref name="onResourcesAdded"/> gets each chunk just before it leaves the wallet:
    /// whoever keeps it in a record there has moved it without a moment in between. <paramref name="onSpendEnd"/> comes
    /// when everything is paid or the wallet has nothing left for it.
    /// </summary>
    IEnumerator<Wait> Spend(
        IReadOnlyList<BigResourceData> resources, float moveSpeedMultiplier, Action<BigResourceData>? onResourcesAdded, Action? onSpendEnd);

    /// <summary>
    /// Lets a piece fly, unless the last one has only just left. <paramref name="onComplete"/> comes when it lands, or at
    /// once when there is none.
    /// </summary>
    void SpawnCurrencyItem(Template template, SceneObject spawnPoint, SceneObject targetPoint, ref double lastSpawnTime, Action? onComplete);
}
