namespace GameCore.Gameplay.Riding;

// What its rider means by the key that he holds.
public sealed partial class RidingMoveController
{
    private const float Plainly = 0.8f; // seconds: who only turns beside a fence taps his keys
    private const float SameWay = 0.94f; // the cosine of how much a stick may sway meanwhile
    private const float ItsEdge = 1.6f; // metres
    private const float ForCounter = 0.8f; // seconds for which one may only hold the key too long

    private Vector3 _aim;
    private double _turnedAt; // when he began to turn her there, if she did not look there already
    private Vector3? _left; // a mark, from where he took up the reins there

    /// <summary>He means what lies there, and does not only turn her: she looked there already, or he holds the key for long.</summary>
    public bool IsRiddenOn => Wanted != default && World.Clock.Time - _turnedAt > Plainly;

    /// <summary>For how far he has come from the mark on which he took up the reins, if he did on one: he is done there.</summary>
    public float? Leaving => _left is { } mark ? Vector3.Distance(mark, Object.Position) : null;

    /// <summary>There is something for him, so he may have come for that, and he has not pressed on for long. Past any other mark he only rides.</summary>
    private bool IsOnMark => !(Leaving < ItsEdge) && Snag.HeldFor < ForCounter && World.Find<Intent>() is { IsOnMark: true }
        && Halt.FindSpot(Object.Position, Wanted, 0) is { IsOfUse: true };

    private void NoteAim(Vector3 before, Vector3 way)
    {
        if (Vector3.Dot(way, _aim) < SameWay)
        {
            _aim = way;
            _turnedAt = Vector3.Dot(way, Object.Forward) < SameWay ? World.Clock.Time : double.NegativeInfinity;
        }
        if (before == default && way != default) _left = World.Find<Intent>() is { IsOnMark: true } ? Object.Position : null;
    }
}
