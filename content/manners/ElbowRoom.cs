namespace Content.Manners;

/// <summary>
/// The rider stands neither in a guest's horse nor in anybody on foot. If he does, because they have come to stand there or he has walked up too
/// close, he takes a step out of them: back to his mark if he works for the horse, or else to their side. So does his horse with him.
/// </summary>
internal sealed class ElbowRoom : Component, IFrameStep
{
    private const float Every = 0.2f, Moment = 0.15f, OnHorse = 0.5f; // seconds: others push her out before that, if they can
    private const float HalfWidth = 0.85f, Nose = 1.5f, Tail = 1, Beside = 1.15f; // metres from her middle

    private const float Shoulders = 0.5f, Apart = 0.85f; // metres between two people: one in the other, and a step aside

    private static readonly float[] Asides = [0, 45, -45, 90, -90, 135, -135]; // degrees from straight away

    private readonly List<Neighbour> _people = new(8);
    private readonly Predicate<HorseActor> _isAroundHim;
    private readonly Predicate<WaitTimeInAreaInteractionBehavior> _isHis;
    private IPlayer _player = null!;
    private Intent _rider = null!;
    private float _untilLook;

    public ElbowRoom()
    {
        _isAroundHim = horse => !horse.IsMoving && Holds(horse.Object, _rider.Here);
        _isHis = work => work.Worker == _player;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if ((_untilLook -= seconds) > 0 || _rider.Rested() < Moment) return;
        _untilLook = Every;
        if (!_rider.IsOnFoot) StepOutOnHorse();
        else if (World.Find(_isAroundHim) is { } horse) StepTo(FindRoom(horse.Object));
        else if (!_player.IsAtWork) StepTo(FindRoomAmongPeople());
    }

    [Inject]
    private void Construct(IPlayer player, Intent rider)
    {
        _player = player;
        _rider = rider;
    }

    private void StepOutOnHorse()
    {
        if (_player.CurrentMoveController is RidingMoveController { IsEnabled: true, IsMoving: false } && _rider.Rested() > OnHorse)
            World.Find<RidingHorseActor>()?.StepOut();
    }

    private void StepTo(Vector3? spot)
    {
        if (spot is { } room) _player.StepUpTo(room);
    }

    private static bool Holds(SceneObject horse, Vector3 spot) =>
        Vector3.Distance(horse.Position, spot) < Nose && horse.ToLocal(spot) is { X: > -HalfWidth and < HalfWidth, Z: > -Tail and < Nose };

    private Vector3? FindRoom(SceneObject horse)
    {
        if (World.Find(_isHis) is { Post: var post } && !Holds(horse, post.Position)) return post.Position;
        var at = horse.ToLocal(_rider.Here);
        var side = at.X < 0 ? -Beside : Beside;
        foreach (var aside in (ReadOnlySpan<float>)[side, -side])
            if (horse.ToWorld(at with { X = aside }) is var spot && World.Space.Ways.IsFree(spot)) return spot;
        return null;
    }

    private Vector3? FindRoomAmongPeople()
    {
        World.Space.FindNeighbours(_player.MoveController.Transform, Shoulders + Apart, _people);
        _people.RemoveAll(static one => one.IsBulky || one.Velocity != default || one.Object.Find<Bulk>() != null); // he may want to get on a horse
        var here = _rider.Here;
        if (FindAt(here) is not { } other) return null;
        var middle = new Vector3(other.X, here.Y, other.Y);
        var away = Angles.YawOf(here - middle);
        foreach (var aside in Asides)
        {
            var spot = middle + Angles.Along(away + aside, Apart);
            if (World.Space.Ways.IsFree(spot) && FindAt(spot) == null) return spot;
        }
        return null;
    }

    /// <summary>Where somebody stands in whom he would be.</summary>
    private Vector2? FindAt(Vector3 spot)
    {
        foreach (var one in _people)
            if (Vector2.Distance(one.Spot, Flattening.Flat(spot)) < Shoulders) return one.Spot;
        return null;
    }
}
