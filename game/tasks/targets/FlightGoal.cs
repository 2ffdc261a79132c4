namespace GameCore.Gameplay.Tasks;

/// <summary>Above a spot beside something large that a mission tells of: the camera flies to where both are in the picture.</summary>
public sealed class FlightGoal : Component
{
    public required SceneObject Middle { get; init; }

    public static SceneObject? Over(SceneObject? spot) => spot?.FindAbove<FlightGoal>()?.Middle ?? spot;
}
