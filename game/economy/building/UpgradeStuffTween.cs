namespace GameModules.ResourceSpending;

/// <summary>Parts of a place that appear together.</summary>
public sealed class UpgradeStuffTween
{
    public PlaceStuffAnimationData AnimationData { get; init; } = new();

    /// <summary>The share of this group's time after which the next one starts.</summary>
    public float ExitTime { get; init; } = 0.3f;

    public IReadOnlyList<SceneObject> Stuffs { get; init; } = [];

    /// <summary>Things that look different from now on.</summary>
    public IReadOnlyList<StuffStyle> Styles { get; init; } = [];

    public void ApplyStyles()
    {
        foreach (var (view, mesh) in Styles) view.Mesh = mesh;
    }

    public readonly record struct StuffStyle(View View, Mesh Mesh);
}
