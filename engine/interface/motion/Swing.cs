namespace Engine;

/// <summary>How its object moves all the time, to live or to call for attention.</summary>
public sealed class Swing(Motion motion) : Lens
{
    private double _since;

    protected override void OnEnabled() => _since = World.Clock.RealTime;

    protected internal override View Look(View view, Rect box) => motion.Swing(view, box, (float)(World.Clock.RealTime - _since));
}
