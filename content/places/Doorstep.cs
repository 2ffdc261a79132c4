namespace Content.Places;

/// <summary>
/// Before a door at which one stops. It lets in at once who was sent there or has headed for it since it opened, and who only happens to stand there
/// when he stays.
/// </summary>
internal sealed class Doorstep(Vector3 inside) : Component
{
    public const float Lingering = 4; // seconds

    private double _openedAt;

    public bool IsMeant => World.Find<Intent>() is { } rider && rider.SteeredAt > Math.Max(_openedAt, rider.ArrivedAt)
        && (rider.Goal == Object || rider.HasHeadedFor(Object.Position, inside));

    protected override void OnEnabled() => _openedAt = World.Clock.Time;
}
