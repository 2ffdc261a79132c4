/*
 * Hangs a golden star below its own object once, on creation, with the piece from the injected
 * studio, and leaves the motion to two looping animations.
 */
using Content.Art;

namespace Content.Horses;

/// <summary>A golden star that turns and bobs over what is worth riding to.</summary>
public sealed class FloatingStar : Component
{
    private const float DegreesASecond = 90, Rise = 0.12f, RisingTime = 0.83f;

    private Studio _studio = null!;

    /// <summary>
    /// Starting 0.12 low and moving by 0.24 centres the bobbing on the object.
    /// </summary>
    protected override void OnCreated() => Object.Add(new SceneObject("Star") { LocalPosition = new(0, -Rise, 0) }.With(
        new View(_studio.Kit.Pieces["star"]),
        new LoopRotateAnimation { RotationAxis = Vector3.UnitY, RotationSpeed = DegreesASecond },
        new LoopMoveAnimation { Offset = new(0, 2 * Rise, 0), Duration = RisingTime }));

    [Inject]
    private void Construct(Studio studio) => _studio = studio;
}
