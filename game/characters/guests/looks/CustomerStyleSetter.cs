namespace GameCore.Gameplay.AI.Visual;

/// <summary>Deals out bodies like cards: none comes again before all have been seen.</summary>
public sealed class CustomerStyleSetter
{
    private readonly HashSet<Mesh> _cachedMeshes = [];

    public void Set(CustomerVisualController visualController, CustomerStylesData styles, Random chance)
    {
        if (!visualController.IsCanSetPreset(_cachedMeshes)) _cachedMeshes.Clear();
        visualController.SetPreset(styles, chance, _cachedMeshes);
        if (visualController.ActiveRenderer?.Mesh is { } mesh) _cachedMeshes.Add(mesh);
    }
}
