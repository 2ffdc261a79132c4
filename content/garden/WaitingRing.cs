namespace Content.Garden;

/// <summary>Until the feast begins, those who stand in a ring round its object step back from the rider who comes to cut the ribbons.</summary>
internal sealed class WaitingRing(SceneObject[] guests, SceneObject feast) : Component, IFrameStep
{
    public const float Radius = 4.9f;
    private const float Pace = 2.5f, Back = 0.4f; // metres a second, and metres behind him

    private Swerving _swerving = null!;

    void IFrameStep.FrameStep(float seconds)
    {
        Enabled = !feast.Active;
        _swerving.Look();
        foreach (var guest in guests)
        {
            var spot = guest.LocalPosition.WithY(0);
            var outward = Vector3.Normalize(spot);
            var way = Radius + _swerving.At(outward, Radius) - spot.Length();
            if (way > 0 && !World.Space.Ways.IsFree(Object.ToWorld(guest.LocalPosition + outward * Back))) continue; // nobody steps back into a wall
            _swerving.Step(guest, outward * Math.Clamp(way, -Pace * seconds, Pace * seconds));
        }
    }

    [Inject]
    private void Construct(IPlayer player) => _swerving = new(Object, player);
}
