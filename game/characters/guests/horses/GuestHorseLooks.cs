namespace GameCore.Gameplay.AI;

/// <summary>
/// Deals out looks to the guests' horses: none that another one wears who is there, as long as there are enough. Shared by all
/// entrances of a scene, so that they look different whichever way they came.
/// </summary>
public sealed class GuestHorseLooks(HorseStylesData styles)
{
    private readonly Dictionary<HorseStyleData, HorseVisualStyle> _looks = []; // no guest changes its look, so twins may share one
    private readonly Dictionary<HorseActor, HorseStyleData> _wearers = [];
    private readonly HashSet<HorseStyleData> _worn = [];

    /// <summary>Makes them all before the first guest comes.</summary>
    public void Prepare(IHorseStyleGeneratorService generator)
    {
        foreach (var style in styles.Styles) LookOf(style, generator);
    }

    public HorseStyleData Pick(Random chance)
    {
        _worn.Clear();
        foreach (var (horse, style) in _wearers)
            if (horse.IsWorking) _worn.Add(style);
        return styles.GetRandomStyle(chance, _worn)!;
    }

    public HorseVisualStyle LookOf(HorseStyleData style, IHorseStyleGeneratorService generator) =>
        _looks.TryGetValue(style, out var look) ? look : _looks[style] = generator.GenerateStyleFrom(style);

    /// <summary>Nobody else gets that look until the horse has left.</summary>
    public void Wear(HorseActor horse, HorseStyleData style) => _wearers[horse] = style;
}
