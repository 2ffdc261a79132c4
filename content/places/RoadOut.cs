namespace Content.Places;

/// <summary>Where a road leaves the scene. It takes along who rides or walks out by it, or was sent there, and nobody who turns there or comes past.</summary>
/// <param name="yaw">Where the road leads.</param>
internal sealed class RoadOut(float yaw) : Component
{
    private const float Slanting = 60, Lately = 0.1f; // degrees and seconds

    public bool IsTaken => World.Find<Intent>() is { } rider && (rider.Goal == Object || rider.Rested() < Lately && rider.IsFacing(yaw, Slanting));
}
