namespace Content.Places;

/// <summary>Where somebody has to stand so that the guests of a place are served. Helpers are sent there.</summary>
/// <param name="at">As seen from the place.</param>
public sealed class WorkSpot(Vector3 at) : Component
{
    public Vector3 At => at;
}
