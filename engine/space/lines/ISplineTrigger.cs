namespace Engine;

/// <summary>Something that happens to whoever passes a point of a line.</summary>
public interface ISplineTrigger
{
    void OnCross(SplineFollower follower);
}
