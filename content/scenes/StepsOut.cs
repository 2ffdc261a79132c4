namespace Content.Scenes;

/// <summary>Lets the rider hop out when something that has just come to stand has shut him in.</summary>
/// <param name="open">A spot that is never cut off from the rest of the scene.</param>
internal sealed class StepsOut(Vector3 open) : Component
{
    public const float FarthestHop = 4;
    private const float Every = 0.5f, HopSeconds = 0.3f;
    private const float Brushing = 0.6f; // who only squeezes past something is nearer than that to free ground

    private readonly Way _way = new();
    private Container _scene = null!;

    protected override void OnStarted() => Run(Watch());

    /// <summary>He has to be found shut in twice, so that no jump over a fence counts.</summary>
    private IEnumerator<Wait> Watch()
    {
        var (ways, player, wasShutIn) = (World.Space.Ways, _scene.Get<IPlayer>(), false);
        while (true)
        {
            yield return Wait.Seconds(Every);
            var body = player.CurrentMoveController.Transform;
            var isShutIn = IsShutIn(body.Position, ways);
            if (isShutIn && wasShutIn) Hop(body, ways);
            wasShutIn = isShutIn && !wasShutIn;
        }
    }

    /// <summary>On ground that no way leads to, or between the walls of something that has no free ground inside.</summary>
    private bool IsShutIn(Vector3 here, Ways ways)
    {
        var free = ways.NearestFree(here);
        return Vector3.Distance(free, here.WithY(free.Y)) > Brushing || !ways.IsReachable(open, free);
    }

    /// <summary>The way to him ends as near as one can get from outside.</summary>
    private void Hop(SceneObject body, Ways ways)
    {
        World.Log.Info($"[StepsOut] The rider is shut in at {body.Position}.");
        ways.Find(open, body.Position, _way);
        if (_way.Corners is not [.., var end] || Vector3.Distance(end, body.Position) > FarthestHop) return;
        body.MoveTo(ways.NearestFree(end), HopSeconds).With(Ease.OutCubic);
    }

    [Inject]
    private void Construct(Container scene) => _scene = scene;
}
