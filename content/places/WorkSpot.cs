using Content.Scenes;

namespace Content.Places;

/// <summary>Where somebody has to stand so that the guests of a place are served. Helpers are sent there.</summary>
/// <param name="at">As seen from the place.</param>
public sealed class WorkSpot(Vector3 at) : Component
{
    /// <summary>The area of the work itself, where that is only a short part of a visit: a helper comes and goes with it.</summary>
    public InteractableArea? Work { get; init; }

    /// <summary>Otherwise he has an area of his own, and stays from guest to guest. It admits neither guests nor horses.</summary>
    public InteractableArea Post => Work ?? (field ??= Area.Add(Object, at, Handover.Carriers));
}
