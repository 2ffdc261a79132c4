namespace Content.Scenes;

/// <summary>What is put up at the end of a mission may stand around the rider. Then he is set down in front of it.</summary>
internal sealed class NeverShutIn(Vector2 start) : Component
{
    /// <summary>Metres. Who is further from all free ground has not been built in.</summary>
    public const float Farthest = 3;
    private const float PoppingSeconds = 1.5f;

    private readonly Way _way = new();

    private void Expect(CompleteTaskMessage message) => Run(Free());

    private IEnumerator<Wait> Free()
    {
        yield return Wait.Seconds(PoppingSeconds);
        if (World.Find<Player>() is not { } rider || World.Find<MountHub>() is { IsMounted: true }) yield break;
        var (ways, home, here) = (World.Space.Ways, new Vector3(start.X, 0, start.Y), rider.Object.Position);
        if (ways.IsReachable(here, home) || !ways.Find(home, here, _way) || Vector3.Distance(_way.Corners[^1], here) > Farthest) yield break;
        Object.Place(_way.Corners[^1], rider.Object.Rotation);
        rider.SetPosition(Object, enableControl: true);
    }

    [Inject]
    private void Construct(IMessagingClient messages) => messages.Subscribe<CompleteTaskMessage>(Expect, SubscriptionType.Disposable);
}
