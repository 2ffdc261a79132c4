using System.Numerics;

namespace Engine;

/// <summary>
/// The bones of one figure. A pose is a row of plain numbers, so that poses of any kind of figure mix like numbers;
/// the skeleton turns it into bones at the very end.
/// </summary>
public abstract class Skeleton
{
    /// <summary>The names of the bones and sockets on which things can hang.</summary>
    public abstract ReadOnlySpan<string> Bones { get; }

    /// <summary>How many numbers make a pose.</summary>
    public abstract int PoseLength { get; }

    /// <summary>The pose that everything starts from.</summary>
    public abstract void Rest(Span<float> pose);

    /// <summary>How far a pose has carried the figure away from where its clip began.</summary>
    public virtual Vector3 Travel(ReadOnlySpan<float> pose) => default;

    /// <summary>What goes on in every frame, seen or not: the gait, and the steps that it tells.</summary>
    public virtual void Advance(Animator animator, float seconds) { }

    /// <summary>What a pose gets by itself: eyes blink, hair swings after the head. The seconds are those since it was last posed.</summary>
    public virtual void Follow(Animator animator, Span<float> pose, float seconds) { }

    /// <summary>One matrix for each bone, from the mesh as it was made to the mesh in this pose.</summary>
    public abstract void Solve(Animator animator, ReadOnlySpan<float> pose, Span<Matrix4x4> bones);

    /// <summary>Where things that hang on a bone lie while the mesh is as it was made.</summary>
    public abstract Matrix4x4 Joint(int bone);
}
