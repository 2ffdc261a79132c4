namespace GameCore.Gameplay.Breeding;

public sealed class StatVisualData
{
    public IReadOnlyDictionary<StatType, StatVisual> Visuals { get; init; } = new Dictionary<StatType, StatVisual>();

    /// <summary>A stat without a picture borrows the first one.</summary>
    public StatVisual? GetVisual(StatType type) => Visuals.TryGetValue(type, out var visual) ? visual : Visuals.Values.FirstOrDefault();
}
