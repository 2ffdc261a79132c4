namespace Content.Scenes;

/// <summary>Lets the rider hop out when something that has just come to stand has shut him in.</summary>
/// <param name="open">A spot that is never cut off from the rest of the scene.</param>
internal sealed class StepsOut(Vector3 open) : Component
{
    public const float FarthestHop = 4;
    private const float Every = 0.5f, HopSeconds = 0.3f;

    private readonly Way _way = new();
    private Container _scene = null!;

    protected override void OnStarted() => Run(Watch());

    private IEnumerator<Wait> Watch()
    {
        var (ways, player, seen) = (World.Space.Ways, _scene.Get<IPlayer>(), -1);
        while (true)
        {
            yield return Wait.Seconds(Every);
            if (ways.Version == seen) continue;
            seen = ways.Version;
            Free(player.CurrentMoveController.Transform, ways);
        }
    }

    /// <summary>The way to him ends as near as one can get from outside.</summary>
    private void Free(SceneObject body, Ways ways)
    {
        var here = body.Position;
        if (ways.IsReachable(open, ways.NearestFree(here))) return;
        ways.Find(open, here, _way);
        if (_way.Corners is [.., var outside] && Vector3.Distance(outside, here) < FarthestHop) body.MoveTo(outside, HopSeconds).With(Ease.OutCubic);
    }

    [Inject]
    private void Construct(Container scene) => _scene = scene;
}
