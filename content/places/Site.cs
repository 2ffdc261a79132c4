namespace Content.Places;

/// <summary>Where a place is put up, how it is called, and what guests pay there. Spots are seen from the place; guests come to its front, at +z.</summary>
public sealed record Site(SceneObject Object, string Id, CurrencyData Money, params IReadOnlyList<IncomeUpgrade> Income)
{
    /// <summary>The record of the pile.</summary>
    public string PileId { get; init; } = $"{Id}_income";

    /// <summary>Where whoever serves stands.</summary>
    public Vector3 Behind { get; init; } = new(0, 0, -1.4f);

    /// <summary>Where goods are brought to.</summary>
    public Vector3 Delivery { get; init; } = new(2.5f, 0, 0.3f);
}
