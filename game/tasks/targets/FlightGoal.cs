namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Above a spot beside something large that a mission tells of: the camera flies to where both are in the picture, or to that thing itself, which
/// then stays whole.
/// </summary>
public sealed class FlightGoal : Component
{
    public required Func<SceneObject?> Middle { get; init; }

    public static SceneObject? Over(SceneObject? spot) => spot?.FindAbove<FlightGoal>()?.Middle() ?? spot;
}
