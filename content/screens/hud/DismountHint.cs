namespace Content.Screens;

/// <summary>
/// For a rider who waits on his horse beside something to clear, and does not get off by himself, a hand taps on the button. A lesson about it
/// brings its own.
/// </summary>
internal sealed class DismountHint(SceneObject hand) : Component
{
    private const float LookEvery = 0.25f; // seconds
    private const float Stay = 3.5f, JustUp = 6; // the same: by then he would be off, and for who has not ridden a step yet

    private IPlayer _player = null!;
    private IToolService _tools = null!;

    private bool HasRidden => _player.CurrentMoveController is RidingMoveController { HasSetOut: true };

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player, IToolService tools)
    {
        _player = player;
        _tools = tools;
    }

    /// <summary>He has come for nothing else, and nothing happens.</summary>
    private static bool IsAtLoss(Intent rider) => rider is { IsOnMark: false, IsUpToWork: true } && rider.SwungAt < rider.SteeredAt;

    /// <summary>It comes soon after he has stopped, and goes in the moment in which he rides on or gets off.</summary>
    private IEnumerator<Wait> Watch()
    {
        hand.Active = false;
        yield return Wait.Frame;
        var rider = new RiderAtWork(World, _player, _tools);
        for (var untilLook = LookEvery; ; untilLook -= World.Clock.Delta)
        {
            if (!rider.IsResting)
            {
                hand.Active = false;
                untilLook = HasRidden ? Stay : JustUp;
            }
            else if (untilLook <= 0)
            {
                hand.Active = IsAtLoss(_player.Intent) && rider.CouldClear() && World.Find<UnmaskUI>() == null;
                untilLook = LookEvery;
            }
            yield return Wait.Frame;
        }
    }
}
