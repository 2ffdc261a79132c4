namespace Content.Scenes;

/// <summary>Lets the rider hop out when something that has just come to stand has shut him in.</summary>
/// <param name="open">A spot that is never cut off from the rest of the scene.</param>
internal sealed class StepsOut(Vector3 open) : Component
{
    public const float FarthestHop = 4;
    private const float Every = 0.5f, HopSeconds = 0.3f;
    private const float Patience = 15; // for one who is further in than a hop: he may find his own way back
    private const float Squeezed = 5; // also in seconds, for one who has got in by himself, and gets out in the same way
    private const float Gallop = 4; // metres between two looks
    private const float Brushing = 0.6f; // who only squeezes past something is nearer than that to free ground

    private readonly Way _way = new();
    private Container _scene = null!;

    protected override void OnStarted() => Run(Watch());

    /// <summary>He has to be found shut in twice, so that no jump over a fence counts.</summary>
    private IEnumerator<Wait> Watch()
    {
        var ways = World.Space.Ways;
        var player = _scene.Get<IPlayer>();
        var (looks, last, version, hasSqueezedIn) = (0, default(Vector3), -1, false);
        while (true)
        {
            yield return Wait.Seconds(Every);
            var body = player.CurrentMoveController.Transform;
            var hasCome = version == ways.Version && Vector3.Distance(last, body.Position) < Gallop;
            looks = IsShutIn(body.Position, ways) ? looks + 1 : 0;
            hasSqueezedIn = hasCome && (looks <= 1 || hasSqueezedIn);
            (last, version) = (body.Position, ways.Version);
            if (looks <= 1 || hasSqueezedIn && looks * Every <= Squeezed) continue;
            if (Hop(body, ways, looks * Every < Patience ? FarthestHop : float.PositiveInfinity)) looks = 0;
        }
    }

    /// <summary>On ground that no way leads to, or between the walls of something that has no free ground inside.</summary>
    private bool IsShutIn(Vector3 here, Ways ways)
    {
        var free = ways.NearestFree(here);
        return Vector3.Distance(free, here.WithY(free.Y)) > Brushing || !ways.IsReachable(open, free);
    }

    /// <summary>The way to him ends as near as one can get from outside.</summary>
    private bool Hop(SceneObject body, Ways ways, float farthest)
    {
        ways.Find(open, body.Position, _way);
        if (_way.Corners is not [.., var end] || Vector3.Distance(end, body.Position) > farthest) return false;
        World.Log.Info($"[StepsOut] The rider was shut in at {body.Position}.");
        body.MoveTo(ways.NearestFree(end), HopSeconds).With(Ease.OutCubic);
        return true;
    }

    [Inject]
    private void Construct(Container scene) => _scene = scene;
}
