namespace Content.Places;

/// <summary>Where somebody has to stand so that the guests of a place are served. Helpers are sent there.</summary>
/// <param name="at">As seen from the place.</param>
public sealed class WorkSpot(Vector3 at) : Component
{
    /// <summary>An area of a helper's own there: that of the place may come and go with each guest. It admits neither guests nor horses.</summary>
    public InteractableArea AddPost() => Area.Add(Object, at, Handover.Carriers);
}
