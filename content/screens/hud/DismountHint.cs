namespace Content.Screens;

/// <summary>For a rider who waits on his horse beside what he is to clear, a hand taps on the button. A lesson about it brings its own.</summary>
internal sealed class DismountHint(SceneObject hand) : Component
{
    private const float LookEvery = 0.4f;

    private IPlayer _player = null!;

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private IEnumerator<Wait> Watch()
    {
        hand.Active = false;
        yield return Wait.Seconds(LookEvery);
        for (var rider = new RiderAtWork(World, _player); ;)
        {
            hand.Active = rider.Waits && World.Find<UnmaskUI>() == null;
            yield return Wait.Seconds(LookEvery);
        }
    }
}
