namespace GameModules.Services.PointerRendererService;

/// <summary>On the arrow: what it points at, for its looks. The object itself hops above that.</summary>
public sealed class PointerAim : Component
{
    private Vector3 _rest;

    public SceneObject? Target { get; private set; }

    /// <summary>From the target to where each hop begins, close above it.</summary>
    public Vector3 Above { get; private set; }

    /// <summary>How many metres it has hopped up.</summary>
    public float Hop => Vector3.Distance(Object.Position, _rest);

    internal void Set(SceneObject target, Vector3 above)
    {
        Target = target;
        Above = above;
        _rest = target.Position + above;
    }
}
