namespace Content.Manners;

/// <summary>
/// Where a road leaves the scene. It takes along who rides or walks out by it, or was sent there, and nobody who turns there or comes past. Who has just
/// come in by it has to insist.
/// </summary>
/// <param name="yaw">Where the road leads.</param>
internal sealed class RoadOut(float yaw) : Component
{
    private const float Slanting = 60, Lately = 0.1f, Insisting = 1.2f; // degrees and seconds

    private float _insisted; // for so many seconds

    /// <summary>Asked in each frame while he is there.</summary>
    public bool IsTaken
    {
        get
        {
            if (World.Find<Intent>() is not { } rider) return false;
            var isLeaving = rider.Goal == Object || rider.Rested() < Lately && rider.IsFacing(yaw, Slanting);
            return isLeaving && (rider.HasComeIn || (_insisted += World.Clock.Delta) > Insisting);
        }
    }
}
