namespace Content.Screens;

/// <summary>For a rider who waits on his horse beside something to clear, a hand taps on the button. A lesson about it brings its own.</summary>
internal sealed class DismountHint(SceneObject hand) : Component
{
    private const float LookEvery = 0.25f, JustUp = 6; // seconds: the latter for who has not ridden a step yet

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
                untilLook = HasRidden ? LookEvery : JustUp;
            }
            else if (untilLook <= 0)
            {
                hand.Active = (rider.Waits || rider.CouldSwing()) && World.Find<UnmaskUI>() == null;
                untilLook = LookEvery;
            }
            yield return Wait.Frame;
        }
    }
}
