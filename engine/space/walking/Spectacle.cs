namespace Engine;

/// <summary>Nobody is there, and yet whoever walks goes round it: something is being looked at. Who has to get in there does.</summary>
public sealed class Spectacle : Component
{
    private Passerby? _middle;

    public float Radius { get; init; } = 1;

    protected override void OnEnabled()
    {
        _middle ??= new(Object, Radius);
        _middle.Appear();
        World.Space.Crowd.Join(_middle);
    }

    protected override void OnDisabled() => World.Space.Crowd.Leave(_middle!);
}
