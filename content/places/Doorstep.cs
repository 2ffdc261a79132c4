namespace Content.Places;

/// <summary>
/// Before a door at which one stops. It lets in who has headed for it since it opened at once, and who only happens to stand there, or has just come
/// out of it, when he stays.
/// </summary>
internal sealed class Doorstep(Vector3 inside) : Component
{
    public const float Lingering = 4; // seconds

    private double _openedAt;

    public bool IsMeant => World.Find<Intent>() is { HasComeIn: true } rider && rider.HasHeadedFor(Object.Position, inside, from: _openedAt);

    protected override void OnEnabled() => _openedAt = World.Clock.Time;
}
