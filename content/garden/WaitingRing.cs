namespace Content.Garden;

/// <summary>Until the feast begins, those who stand in a ring round its object step back from the rider who comes to cut the ribbons.</summary>
internal sealed class WaitingRing(SceneObject[] guests, SceneObject feast) : Component, IFrameStep
{
    public const float Radius = 4.9f;
    private const float Pace = 2.5f;

    private IPlayer _player = null!;

    void IFrameStep.FrameStep(float seconds)
    {
        Enabled = !feast.Active;
        var rider = Object.ToLocal(_player.CameraTarget.Position).WithY(0);
        foreach (var guest in guests)
        {
            var outward = Vector3.Normalize(guest.LocalPosition);
            var way = Radius + RoundDance.Swerve(outward, Radius, rider) - guest.LocalPosition.Length();
            guest.LocalPosition += outward * Math.Clamp(way, -Pace * seconds, Pace * seconds);
        }
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
