namespace Engine;

/// <summary>A point on a line, as a fraction of it, that reports every follower that passes.</summary>
public sealed class SplineMark(float at)
{
    public float At => at;

    public event Action<SplineFollower>? Passed;

    internal void Pass(SplineFollower follower) => Passed?.Invoke(follower);
}
