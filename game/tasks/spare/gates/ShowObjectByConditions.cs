namespace GameCore.Gameplay.Tasks;

/// <summary>Shows an object while all of its conditions are met.</summary>
internal sealed class ShowObjectByConditions : Component, IInitializable
{
    private readonly List<ShowCondition> _conditions = [];

    /// <summary>The component's own object, unless another is named.</summary>
    public SceneObject? Target { get; init; }

    /// <summary>Those on the same object, unless others are named.</summary>
    public IReadOnlyList<ShowCondition> Conditions { get; init; } = [];

    public void Initialize()
    {
        if (_conditions.Count > 0) return;
        _conditions.AddRange(Conditions.Count > 0 ? Conditions : Object.Components.ToArray().OfType<ShowCondition>());
        foreach (var condition in _conditions)
        {
            condition.Changed += Apply;
            condition.Initialize();
        }
        Apply();
    }

    protected override void OnDestroyed()
    {
        foreach (var condition in _conditions) condition.Changed -= Apply;
    }

    private void Apply() => (Target ?? Object).Active = _conditions.TrueForAll(static condition => condition.IsMet());
}
