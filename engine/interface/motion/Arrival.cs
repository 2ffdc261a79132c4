namespace Engine;

/// <summary>How its object comes whenever it is switched on, whatever the speed of the game.</summary>
public sealed class Arrival(Movement movement, float delay = 0) : Lens
{
    private double _since;

    protected override void OnEnabled() => _since = World.Clock.RealTime + delay;

    protected internal override Sight Look(Sight sight, Rect box) => movement.Arrive(sight, box, (float)(World.Clock.RealTime - _since));
}
