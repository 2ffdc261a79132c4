namespace Content.Talkers;

/// <summary>
/// Whoever stops beside it has something to say about it, and again once he has been away. Who passes by, stops for a moment or has come for
/// something else says nothing, and what is settled is no longer talked about.
/// </summary>
/// <param name="near">In metres.</param>
/// <param name="words">What there is to say right now, if anything.</param>
/// <param name="beyond">Who is as near as that has found it.</param>
/// <param name="patience">For how many seconds he stands there first.</param>
internal sealed class Remark(float near, Func<string?> words, float beyond = 0, Func<float>? patience = null) : Component
{
    private const float Every = 0.3f; // seconds
    private const float Step = 0.1f; // metres that one moves in that time without going anywhere
    private const float Away = 2; // times as far
    private const float Moment = 1.5f; // seconds for which one stops on one's way

    private IPlayer _player = null!;

    private Vector3 Rider => _player.CurrentMoveController?.Transform.Position ?? new(float.PositiveInfinity);

    /// <summary>It tells why nothing happens where he plainly tries something, whatever else is near.</summary>
    public bool IsTried { get; init; }

    private bool IsSwinging => _player.CurrentInteractionState == PlayerInteractionState.Interacting;

    private float Patience => patience?.Invoke() ?? (IsTried ? 0 : Moment);

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private IEnumerator<Wait> Watch()
    {
        var last = Rider;
        var stood = 0f;
        string? spoken = null;
        for (var isSaid = false; ; last = Rider)
        {
            yield return Wait.Seconds(Every);
            var distance = Vector3.Distance(Rider, Object.Position);
            if (distance > Away * near) isSaid = false;
            if (spoken != null && words() == null) TakeBack(ref spoken);
            stood = Vector3.Distance(Rider, last) > Step || distance > near ? 0 : stood + Every;
            if (isSaid || stood <= Patience || distance < beyond || IsSwinging) continue;
            if (World.Find<OwnWords>() is not { IsSilent: true } voice || words() is not { } said) continue;
            if (!IsTried && World.Find<Errand>() is { IsKnown: true }) continue;
            if (!voice.HasSaidLately(said)) voice.SayHere(said);
            isSaid = true;
            spoken = said;
        }
    }

    private void TakeBack(ref string? words)
    {
        World.Find<OwnWords>()?.TakeBack(words!);
        words = null;
    }
}
