/// <summary>Sets all gleams below its object at once.</summary>
public sealed class PatternAndEdgeEffect : Component
{
    private readonly List<Shine> _effects = [];

    protected override void OnStarted() => Object.FindAll(_effects);

    public void SetTransitionWidth(float width) => _effects.ForEach(one => one.Width = width);

    public void SetTransitionRotation(float degrees) => _effects.ForEach(one => one.Slant = degrees);

    /// <summary>In gleams a second.</summary>
    public void SetTransitionAutoSpeed(float speed) => _effects.ForEach(one => one.Duration = 1 / Math.Max(speed, 0.01f));
}
