namespace Content.Places;

/// <summary>
/// Nobody stands in a guest's horse. Who does, because she has come to stand there or he has walked up too close, takes a step out of her: back
/// to his mark if he works for her, or else to her side.
/// </summary>
internal sealed class ElbowRoom : Component, IFrameStep
{
    private const float Every = 0.2f, Moment = 0.15f; // seconds
    private const float HalfWidth = 0.85f, Nose = 1.5f, Tail = 1, Beside = 1.15f; // metres from her middle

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
        if ((_untilLook -= seconds) > 0 || !_rider.IsOnFoot || _rider.Rested() < Moment) return;
        _untilLook = Every;
        if (World.Find(_isAroundHim) is { } horse && FindRoom(horse.Object) is { } spot) _player.StepUpTo(spot);
    }

    [Inject]
    private void Construct(IPlayer player, Intent rider)
    {
        _player = player;
        _rider = rider;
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
}
