using System.Numerics;

namespace Engine;

/// <summary>An authored turn, in degrees.</summary>
public sealed record Turning(Vector3 Degrees, RotateMode Mode = RotateMode.Shortest)
{
    /// <summary>The angles count from where the turn begins. Turns about axes always do.</summary>
    public bool IsRelative { get; init; }

    /// <summary>The angles are those in the world, not those below the parent.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>Turns an object from wherever it looks when the tween begins.</summary>
    public Tween Play(SceneObject one, float seconds)
    {
        var run = one.World.Tweens.Begin(
            one,
            static run => run.Moved.LocalRotation.AsVector4(),
            static (run, share) => ((Turning)run.Read!).Pose(run.Moved, run.Start.AsQuaternion(), share),
            seconds);
        run.Read = this;
        return new(run);
    }

    /// <summary>Puts an object at a share of the turn that began with this rotation below its parent.</summary>
    public void Pose(SceneObject one, Quaternion start, float share)
    {
        var parent = one.Parent?.Rotation ?? Quaternion.Identity;
        if (IsInWorld || Mode == RotateMode.AboutWorldAxes) one.Rotation = At(parent * start, share);
        else one.LocalRotation = At(start, share);
    }

    private Quaternion At(Quaternion start, float share) => Quaternion.Normalize(Mode switch
    {
        RotateMode.Shortest => Quaternion.Slerp(start, IsRelative ? start * Angles.Turn(Degrees) : Angles.Turn(Degrees), share),
        RotateMode.BeyondFullTurn when IsRelative => Angles.Turn(Angles.Of(start) + Degrees * share),
        RotateMode.BeyondFullTurn => Angles.Turn(Vector3.Lerp(Angles.Of(start), Degrees, share)),
        RotateMode.AboutWorldAxes => Angles.Turn(Degrees * share) * start,
        RotateMode.AboutOwnAxes => start * Angles.Turn(Degrees * share),
        _ => throw new InvalidOperationException($"There is no way of turning {Mode}."),
    });
}
