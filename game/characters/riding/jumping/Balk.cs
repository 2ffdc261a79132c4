namespace GameCore.Gameplay.Riding;

/// <summary>
/// Whatever holds a horse that is steered on, she shows at once that she has understood him, and he learns soon after why. Who only brushes
/// something has turned away by then.
/// </summary>
internal sealed class Balk(RidingMoveController riding, HurdleSense hurdles, IPlayer player)
{
    private const float AtOnce = 0.25f, Explains = 0.5f; // seconds, when it is a thing that does not give way
    private const float InTime = 0.6f, AtMark = 1, Again = 1.4f; // also in seconds: others make room, and before a counter he may only hold the key too long
    private const float Longest = 1; // seconds as well, until she has seen whether she can leap
    private const float Knee = 0.5f; // metres

    private float _shookBefore = Again;

    private World World => riding.World;
    private Vector3 Here => riding.Object.Position;

    /// <summary>Something stops her for good, and he has plainly tried.</summary>
    public bool Refuses { get; private set; }

    /// <summary>She shakes her head now.</summary>
    public bool Shakes { get; private set; }

    /// <param name="way">Where he is steered; 1 long, or nothing.</param>
    /// <param name="seconds">Since the last time.</param>
    public void Note(Vector3 way, float seconds)
    {
        _shookBefore += seconds;
        var heldFor = way == default || hurdles.IsGathered ? 0 : riding.Snag.HeldFor;
        var isHeld = heldFor > AtOnce && !(heldFor < Longest && hurdles.MayLeap(way));
        var isForGood = isHeld && IsForGood(way);
        var patience = player.Intent.IsOnMark ? AtMark : isForGood ? AtOnce : InTime;
        Refuses = isForGood && heldFor > MathF.Max(patience, Explains);
        Shakes = isHeld && heldFor > patience && _shookBefore > Again;
        if (Shakes) _shookBefore = 0;
    }

    /// <summary>
    /// Other horses and people make room in time, and who stands before a counter has come for that. Nobody has come for the edge of a terrace.
    /// </summary>
    private bool IsForGood(Vector3 way)
    {
        if (hurdles.IsBefore(way)) return true;
        if (player.Intent.IsOnMark && !hurdles.IsBeforeLedge(way)) return false;
        var reach = riding.Body.Nose + riding.Body.Size.Radius;
        return World.Space.Ray(Here + Vector3.UnitY * Knee, way, reach, out _, Layers.Solid) || !World.Space.Ways.IsFree(Here + way * reach);
    }
}
