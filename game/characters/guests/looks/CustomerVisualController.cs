/*
 * Shows one body out of Renderers and hides the others. CustomerStyleSetter first asks
 * IsCanSetPreset whether a mesh is left that it has not used, empties its set if not, then calls
 * SetPreset and notes the mesh of ActiveRenderer.
 */
namespace GameCore.Gameplay.AI.Visual;

/// <summary>Has all the bodies that a guest can have, and shows one.</summary>
public sealed class CustomerVisualController : Component
{
    private readonly List<FigureView> _candidates = [];

    /// <summary>One for each body; those below this object when none are given.</summary>
    public FigureView[] Renderers { get => field ??= [.. Object.All<FigureView>()]; init; }

    public FigureView? ActiveRenderer { get; private set; }

    public bool IsCanSetPreset(IReadOnlyCollection<Mesh> excludedMeshes)
    {
        foreach (var renderer in Renderers)
            if (!excludedMeshes.Contains(renderer.Mesh!)) return true;
        return false;
    }

    public void SetPreset(CustomerStylesData styles, Random chance, IReadOnlyCollection<Mesh>? excludedMeshes = null)
    {
        _candidates.Clear();
        foreach (var renderer in Renderers)
        {
            renderer.SetInactive();
            // Without a set the comparison is null != true, which holds, so each body is a
            // candidate.
            if (excludedMeshes?.Contains(renderer.Mesh!) != true) _candidates.Add(renderer);
        }
        ActiveRenderer = _candidates.GetRandom(chance);
        if (ActiveRenderer == null) return;
        var style = styles.GetRandomPreset(ActiveRenderer.Mesh!, chance);
        // Both are written even without a style, so no colours stay from an earlier call.
        ActiveRenderer.Material = style?.Material;
        ActiveRenderer.Tint = style?.Tint ?? Color.White;
        ActiveRenderer.SetActive();
    }
}
