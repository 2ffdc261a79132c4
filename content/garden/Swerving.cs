namespace Content.Garden;

/// <summary>How those in a ring make room for the rider, and for his horse.</summary>
/// <param name="ring">Its middle.</param>
/// <param name="player">The rider.</param>
internal sealed class Swerving(SceneObject ring, IPlayer player)
{
    private const float ForRider = 0.9f, ForHorse = 1.7f; // metres
    private const float Outside = 1.8f; // times as much: who is further out than that is passed on the inside

    private Vector3 _rider;
    private Vector3? _horse;

    /// <summary>Once in a frame.</summary>
    public void Look()
    {
        _rider = ring.ToLocal(player.CameraTarget.Position).WithY(0);
        _horse = ring.World.Find<RidingHorseActor>() is { } horse ? ring.ToLocal(horse.Object.Position).WithY(0) : null;
    }

    /// <summary>Metres outward by which one passes them. Inward is the fountain.</summary>
    public float At(Vector3 outward, float radius) =>
        MathF.Max(Past(_rider, ForRider, outward, radius), _horse is { } horse ? Past(horse, ForHorse, outward, radius) : 0);

    /// <summary>Feet stay on the ground where it rises, such as on steps.</summary>
    public void Step(SceneObject guest, Vector3 way)
    {
        var spot = guest.LocalPosition + way;
        guest.LocalPosition = spot.WithY(ring.World.Space.HeightAt(ring.ToWorld(spot)) - ring.Position.Y);
    }

    private static float Past(Vector3 visitor, float room, Vector3 outward, float radius)
    {
        var lacking = visitor.Length() + room - radius;
        if (lacking <= 0 || lacking > Outside * room) return 0;
        var along = Vector3.Distance(outward * visitor.Length(), visitor);
        return lacking * Math.Clamp(2 - along / room, 0, 1);
    }
}
