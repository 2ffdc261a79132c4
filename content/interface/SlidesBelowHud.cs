namespace Content.Interface;

/// <summary>A button that floats over a place gives way downwards where a counter or a panel of the HUD would cover it.</summary>
internal sealed class SlidesBelowHud : Lens, ISightStep
{
    private const float Step = 0.2f, Furthest = 2.4f, Seconds = 0.2f; // of its height; for the way of one height

    private float _down;

    void ILateStep.LateStep(float seconds)
    {
        var box = Object.Rectangle.OnWindow;
        if (box.Height <= 0) return;
        box = box.Move(0, -_down * box.Height).Grow(KeepsOffHud.Room);
        var goal = 0f;
        while (goal < Furthest && World.Find<HudEdges>()?.Touches(box.Move(0, goal * box.Height)) == true) goal += Step;
        _down = _down.Toward(goal, World.Clock.RealDelta / Seconds);
    }

    protected override Sight Look(Sight sight, Rect box) => _down == 0 ? sight : sight.Pose(box.Middle, Vector2.One, 0, new(0, _down * box.Height));

    protected override void OnDisabled() => _down = 0;
}
