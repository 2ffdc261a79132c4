namespace Content.Templates;

/// <summary>Who rests, or is on his way to rest, where the rider or his horse stands takes a spot beside them. Elsewhere he <see cref="GivesWay"/>.</summary>
internal sealed class StepsAside : Component, IFrameStep
{
    private const float Room = 1, Aside = 1.5f, SameSpot = 0.3f; // metres
    private const float Flank = 0.75f; // metres from the spine of his horse, up to its nose

    /// <summary>Left and right first: before or behind the rider one of the two would hide the other. Beyond his horse it would be the smaller one.</summary>
    private static readonly float[] Bearings = [90, 270, 135, 225, 45, 315, 180, 0];

    private IPlayer _player = null!;
    private NavMeshNavigator _navigator = null!;
    private Vector3? _spot;

    /// <summary>Where he rests; without it, the object that he hangs below.</summary>
    public SceneObject Home { get => field ?? Object.Parent!; init; }

    private Vector3 Rider => _player.CurrentMoveController.Transform.Position;

    /// <summary>Without a step, for one who has only just appeared.</summary>
    public void BeBesideRider()
    {
        if (!IsTaken(Object.Position) || FindSpot() is not { } spot) return;
        Object.Position = spot;
        _spot = spot;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        var walker = _navigator.NavMeshAgent;
        var goal = walker.IsOnWay ? walker.Destination : Object.Position;
        var isResting = IsNear(goal, Home.Position, SameSpot) || _spot is { } taken && IsNear(goal, taken, SameSpot);
        if (!isResting || !walker.IsWorking || !IsTaken(goal) || FindSpot() is not { } spot) return;
        _spot = spot;
        _navigator.MoveTo(spot, forward: -Vector3.UnitZ);
    }

    [Inject]
    private void Construct(IPlayer player, NavMeshNavigator navigator)
    {
        _player = player;
        _navigator = navigator;
    }

    private static bool IsNear(Vector3 one, Vector3 other, float metres) => (one - other).WithY(0).LengthSquared() < metres * metres;

    private bool IsTaken(Vector3 spot)
    {
        if (IsNear(spot, Rider, Room)) return true;
        if (World.Find<RidingHorseActor>() is not { IsWorking: true, Object: var horse }) return false;
        var (tail, nose) = horse.Get<Bulk>().EndsAt(horse.Position, horse.Forward);
        return Segments.Distance(tail, nose, Flattening.Flat(spot)) < Flank;
    }

    /// <summary>Always round his home, so that nobody can herd him across the ranch.</summary>
    private Vector3? FindSpot()
    {
        var ways = World.Space.Ways;
        var home = Home.Position;
        foreach (var bearing in Bearings)
        {
            var spot = home + Angles.Along(bearing, Aside);
            if (!IsNear(spot, Rider, Room + SameSpot) && !IsTaken(spot) && ways.IsFree(spot) && ways.IsStraight(home, spot)) return spot;
        }
        return null;
    }
}
