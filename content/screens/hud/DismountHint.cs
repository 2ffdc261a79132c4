namespace Content.Screens;

/// <summary>Nobody swings an axe from the saddle. For a rider who waits on his horse beside what he is to clear, a hand taps on the button.</summary>
internal sealed class DismountHint(SceneObject hand) : Component
{
    private const float LookEvery = 0.4f, Beside = 6; // the arrow may stay on a piece a few metres further on

    private IPlayer _player = null!;

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private IEnumerator<Wait> Watch()
    {
        hand.Active = false;
        yield return Wait.Seconds(LookEvery);
        var story = World.Find<TaskLoader>();
        while (true)
        {
            hand.Active = _player.CurrentMoveController != _player.MoveController && !_player.IsMoving
                && story?.CurrentTask?.Target is BreakableGroupTaskTarget { IsCurrentContext: true } clearing
                && clearing.GetWaypoint() is { } thing && Vector3.Distance(thing.Position, _player.MoveController.Transform.Position) < Beside;
            yield return Wait.Seconds(LookEvery);
        }
    }
}
