namespace Content.Interface;

/// <summary>A plate in the air slides down where the window's upper edge would cut it, and aside where a counter or a button would take its place.</summary>
internal sealed class KeepsInSight : Component, ILateStep
{
    private const float Room = 8; // pixels
    private const float Seconds = 0.25f;

    private const float Tip = 0.2f; // a share of its width that a tip keeps from its ends
    private const float Furthest = 0.75f; // of its width

    private KeepsOffHud _edges = null!;
    private float _aside;

    /// <summary>Where its spot is, as a share of its width from the left.</summary>
    public float SpotBelow => Math.Clamp(0.5f - _aside, Tip, 1 - Tip);

    void ILateStep.LateStep(float seconds)
    {
        var size = Object.Rectangle.Size;
        var box = Plates.OnWindow(Object.Parent!, default, size);
        if (box.Height <= 0) return;
        var down = Math.Clamp((Room - box.Y) / box.Height, 0, 1);
        _aside = _aside.Toward(FindRoom(box.Move(0, down * box.Height)), seconds / Seconds);
        _edges.Middle = size * new Vector2(_aside, -down);
        Object.Rectangle.Position = _edges.Middle;
    }

    protected override void OnCreated() => _edges = Object.Parent!.Get<KeepsOffHud>();

    /// <summary>A little more than it needs, so that it is not gone for a moment while the camera moves.</summary>
    private float FindRoom(Rect box) =>
        (World.Find<HudEdges>()?.FindWayAside(box.Grow(2 * KeepsOffHud.Room), Furthest * box.Width) ?? 0) / box.Width;
}
