namespace Engine;

/// <summary>How its object moves all the time, to live or to call for attention.</summary>
public sealed class Swing(Movement movement) : Lens
{
    private double _since;

    protected override void OnEnabled() => _since = World.Clock.RealTime;

    protected internal override Sight Look(Sight sight, Rect box) => movement.Swing(sight, box, (float)(World.Clock.RealTime - _since));
}
