using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// Where somebody is steered, and how little may take him back from there. Who is steered by two keys at once is taken back from neither: each
/// counts for itself.
/// </summary>
/// <param name="Ahead">Level, and 1 long.</param>
/// <param name="One">Where one key points; ahead, if there is only that.</param>
/// <param name="Other">Where the other one points.</param>
/// <param name="BackFromOne">Metres.</param>
/// <param name="BackFromOther">Metres.</param>
public readonly record struct Steering(Vector3 Ahead, Vector3 One, Vector3 Other, float BackFromOne, float BackFromOther)
{
    public Steering(Vector3 ahead, float back) : this(ahead, ahead, ahead, back, back) { }

    /// <summary>Where somebody has been steered until a moment ago; nothing if that no longer counts.</summary>
    public Vector3 Before { get; init; }

    /// <summary>Metres by which he may be taken back from there.</summary>
    public float BackFromBefore { get; init; }

    internal bool Allows(Vector2 step) => Vector2.Dot(step, Flat(One)) >= -BackFromOne && Vector2.Dot(step, Flat(Other)) >= -BackFromOther
        && Vector2.Dot(step, Flat(Before)) >= -BackFromBefore;
}
