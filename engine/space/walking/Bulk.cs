using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// A long body, such as that of a horse. Walkers go around it, and steered bodies glide along it. It is no wall: no way is closed
/// by it, and whoever keeps pressing gets through.
/// </summary>
public sealed class Bulk : Component, IMover
{
    /// <summary>Metres from spine to spine in which they keep their heads out of each other.</summary>
    internal const float HeadRoom = 0.6f;

    private const float Walkers = 0.37f; // half the width of a person, and some air

    private Passerby? _front, _back;

    public float Radius { get; init; } = 0.38f;

    /// <summary>From its middle to the middle of each round end.</summary>
    public float Reach { get; init; } = 0.55f;

    /// <summary>How much further its head reaches. People pass below it.</summary>
    public float Head { get; init; } = 0.3f;

    // Its spine, and where its head is.
    internal Vector2 Front => _front!.Spot;
    internal Vector2 Back => _back!.Spot;
    internal bool IsMoving => _front!.Velocity != default || _back!.Velocity != default;
    internal Vector2 Middle => (Back + Front) / 2;
    internal Vector2 Nose => Front + (Front - Back) * (Head / (2 * Reach));

    internal Spine Spine => new(Back, Front, Radius + Walkers);

    /// <summary>Where the ways know it to stand; nowhere while it moves.</summary>
    internal Spine Stands;

    /// <summary>Seconds for which it has stood.</summary>
    internal float Rested;

    /// <summary>The point on its spine that is nearest to a spot.</summary>
    public Vector2 Nearest(Vector2 spot) => Segments.Nearest(Back, Front, spot);

    /// <summary>The shortest way from the spine of another one to its own; none if they cross.</summary>
    internal Vector2 AwayFrom(Bulk other) => Segments.Gap(other.Back, other.Front, Back, Front);

    /// <summary>The shortest way from another one to it, both with their heads; none if they cross.</summary>
    internal Vector2 HeadsAway(Bulk other) => Segments.Gap(other.Back, other.Nose, Back, Nose);

    /// <summary>Whether one of its size would run into it on a straight way.</summary>
    public bool IsOnWay(Vector3 from, Vector3 to) => Segments.Gap(Flat(from), Flat(to), Back, Front).Length() < 2 * Radius;

    /// <summary>Whether it shares more than so many metres with another one, be it only with its head.</summary>
    /// <param name="stands">One that only comes by does not count.</param>
    public bool IsInOther(float depth, bool stands)
    {
        foreach (var other in World.Space.Crowd.Bulks)
            if (other != this && !(stands && other.IsMoving) && HeadsAway(other).Length() < Radius + other.Radius - depth)
                return true;
        return false;
    }

    /// <summary>Whether it would be in another one there, be it only with its head.</summary>
    /// <param name="ahead">Which way it would look.</param>
    public bool MeetsOther(Vector3 spot, Vector3 ahead)
    {
        var (tail, nose) = EndsAt(spot, ahead);
        var front = Flat(spot + ahead * Reach);
        foreach (var other in World.Space.Crowd.Bulks)
            if (other != this && (Segments.Gap(tail, front, other.Back, other.Front).Length() < Radius + other.Radius
                || Segments.Gap(tail, nose, other.Back, other.Nose).Length() < HeadRoom)) return true;
        return false;
    }

    /// <summary>Whether somebody on his feet would stand in another one there.</summary>
    public bool IsInOther(Vector3 spot)
    {
        foreach (var other in World.Space.Crowd.Bulks)
            if (other != this && Vector2.Distance(other.Nearest(Flat(spot)), Flat(spot)) < other.Radius + Walkers) return true;
        return false;
    }

    /// <summary>Where its spine would begin there, and its head end.</summary>
    public (Vector2 Tail, Vector2 Nose) EndsAt(Vector3 spot, Vector3 ahead) => (Flat(spot - ahead * Reach), Flat(spot + ahead * (Reach + Head)));

    /// <summary>Straight away from its flank, on the side on which a spot lies.</summary>
    internal Vector2 SideOf(Vector2 spot)
    {
        var right = Flat(Object.Right);
        return Vector2.Dot(spot - Middle, right) < 0 ? -right : right;
    }

    protected override void OnEnabled()
    {
        _front ??= new(Object, Radius, Reach);
        _back ??= new(Object, Radius, -Reach);
        World.Space.Crowd.Join(this, _front, _back);
        World.Space.Join(this);
    }

    protected override void OnDisabled()
    {
        World.Space.Crowd.Leave(this, _front!, _back!);
        World.Space.Leave(this);
    }

    /// <summary>Others move it. It only counts as a mover so that the crowd is looked at while it is there.</summary>
    void IMover.Move(float seconds) { }
}
