namespace Engine;

/// <summary>How its object comes whenever it is switched on, whatever the speed of the game.</summary>
public sealed class Arrival(Motion motion, float delay = 0) : Lens
{
    private double _since;

    protected override void OnEnabled() => _since = World.Clock.RealTime + delay;

    protected internal override View Look(View view, Rect box) => motion.Arrive(view, box, (float)(World.Clock.RealTime - _since));
}
