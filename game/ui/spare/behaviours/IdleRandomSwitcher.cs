/// <summary>Stands idle and does something else now and then.</summary>
internal sealed class IdleRandomSwitcher : Component
{
    private const float Transition = 0.15f; // of the state's length

    /// <summary>
    /// Kept in a field so that scheduling does not make a new delegate each time.
    /// </summary>
    private readonly Action _playRandom;
    private Tween _pending;

    public IdleRandomSwitcher() => _playRandom = PlayRandom;

    public Animator? Animator { get; init; }
    public string IdleState { get; init; } = "Idle";
    public string[] RandomStates { get; init; } = [];
    public Vector2 RandomDelayRange { get; init; } = new(5, 15);

    private Animator Played => Animator ?? Object.Get<Animator>();

    /// <summary>Told by the end of each of the other animations.</summary>
    public void OnRandomAnimationFinished()
    {
        // Drops a call still waiting, so that at most one is pending. The next comes 5 to 15
        // seconds later by default.
        _pending.Stop();
        Played.CrossFade(IdleState, Transition);
        _pending = World.Tweens.Call(RandomDelayRange.GetRandom(World.LookChance), _playRandom).TiedTo(Object);
    }

    protected override void OnEnabled()
    {
        Played.Ended += OnClipEnded;
        OnRandomAnimationFinished();
    }

    protected override void OnDisabled()
    {
        Played.Ended -= OnClipEnded;
        _pending.Stop();
    }

    private void OnClipEnded(string state)
    {
        // The end of any other state, such as idle, is passed over; otherwise each of them would
        // restart the delay.
        if (RandomStates.Contains(state)) OnRandomAnimationFinished();
    }

    private void PlayRandom()
    {
        // Schedules nothing itself: the next delay begins only when the end of the chosen state is
        // reported.
        if (RandomStates.GetRandom(World.LookChance) is { } state) Played.CrossFade(state, Transition);
    }
}
