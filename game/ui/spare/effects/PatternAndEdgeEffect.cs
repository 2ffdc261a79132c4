/// <summary>Sets all gleams below its object at once.</summary>
internal sealed class PatternAndEdgeEffect : Component
{
    /// <summary>
    /// Keeps the division finite: a speed of 0 gives a round of 1 / 0.01 = 100 seconds, a speed of
    /// 2 one of half a second.
    /// </summary>
    private const float Slowest = 0.01f;

    /// <summary>
    /// Empty until OnStarted fills it, so a setter called earlier changes nothing.
    /// </summary>
    private readonly List<Shine> _effects = [];

    public void SetTransitionWidth(float width) => _effects.ForEach(one => one.Width = width);

    public void SetTransitionRotation(float degrees) => _effects.ForEach(one => one.Slant = degrees);

    /// <summary>In gleams a second.</summary>
    public void SetTransitionAutoSpeed(float speed) => _effects.ForEach(one => one.Tweener.Duration = 1 / Math.Max(speed, Slowest));

    public void SetEdgeWidth(float width) => _effects.ForEach(one => one.EdgeWidth = width);

    public void SetShinyWidth(float width) => _effects.ForEach(one => one.EdgeShineWidth = width);

    public void SetShinySpeed(float speed) => _effects.ForEach(one => one.EdgeShineSpeed = speed);

    /// <summary>
    /// Gathered once; a gleam that joins later is not reached by the setters.
    /// </summary>
    protected override void OnStarted() => Object.FindAll(_effects);
}
