namespace Content.Places;

// How a rider does it from his horse.
internal sealed partial class AtWork
{
    private const float Beside = 3; // metres from a mark: his horse's nose is over it, or over its other side
    private const float MakingRoom = 5; // seconds for which he waits for his horse at most

    private Predicate<IHelper>? _isHired;
    private Predicate<Bulk>? _bars;
    private Vector3 _from; // where he sits on his horse
    private IDynamicPosition? _subject;

    /// <summary>
    /// Somebody waits there for his hands, he has what it takes and has ridden up to it for nothing else, but a guest's horse keeps his own from the mark.
    /// </summary>
    public bool IsOutOfReachOf(Player rider) => _step != null && (_step.Worker == rider || _step.IsFor(rider)) && IsUpTo(rider)
        && Vector3.Distance(rider.Intent.Here, Mark) is >= NearMark.Covering and < Beside && rider.Intent.HasHeadedFor(Mark, Mark)
        && rider.Intent.Done != Intent.Deed.Earned && IsBarred(rider.Intent.Here);

    /// <summary>He has not come for coins, and nobody else would do it.</summary>
    private bool IsUpTo(Player rider) => Gesture != null && rider.Intent.IsUpToWork
        && World.Find(_isHired ??= helper => helper.Serves(Post)) == null;

    private bool IsBarred(Vector3 from)
    {
        _from = from;
        return World.Find(_bars ??= horse => horse.Object.Has<HorseActor>(out _) && horse.IsOnWay(_from, Mark)) != null;
    }

    /// <summary>If he was sent there, his horse takes the step that is missing. Who has only stopped beside it or ridden past works from there.</summary>
    private void WorkInSaddle(Player rider, Animator animator, SceneObject tool)
    {
        rider.Intent.UseHands();
        if (tool.Active) return;
        tool.HandTo(animator);
        animator.SetBool(Gesture!.Value, true);
        rider.EnableFullBodyLookAt(_subject ??= new DynamicTransform(Subject));
        var here = rider.Intent.Here;
        if (Vector3.Distance(here, Mark) > NearMark.OnPaint && rider.Intent.IsSentTo(Mark) && !IsBarred(here)) rider.StepUpTo(Mark);
    }

    private void PutBack(SceneObject tool)
    {
        tool.PutAway(Object);
        World.Find<Player>()?.DisableFullBodyLookAt();
    }

    /// <summary>Somebody has come for the work, and cannot begin yet.</summary>
    private bool HasLatecomer => _workers.Exists(_isGettingReady ??= worker => IsGettingReady(worker.Entity));

    /// <summary>The work begins once his horse no longer stands between him and that.</summary>
    private bool IsGettingReady(IInteractionEntity one) =>
        one is Player { Intent.IsOnFoot: true } rider && World.Clock.Time - _begun < MakingRoom && IsBehindHorse(rider);

    private bool IsBehindHorse(Player rider) => Gesture != null && World.Find<MountHub>()?.RidingHorseActor is { IsVisiting: false } horse
        && horse.Object.Get<Bulk>().IsOnWay(rider.Intent.Here, Subject.Position);
}
