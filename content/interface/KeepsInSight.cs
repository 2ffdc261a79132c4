namespace Content.Interface;

/// <summary>
/// A plate in the air slides down where the window's upper edge would cut it, aside where a counter or a button would take its place, and above or
/// below the faces of the rider and his horse.
/// </summary>
internal sealed class KeepsInSight : Component, ISightStep
{
    private const float Room = 8; // pixels
    private const float Seconds = 0.25f;

    private const float Tip = 0.2f; // a share of its width that a tip keeps from its ends
    private const float Furthest = 0.75f; // of its width

    private const float Highest = 1.7f, Second = 0.6f; // of its height: it turns to glass rather than go further, and rather stays where it has gone

    private KeepsOffHud _edges = null!;
    private IPlayer? _player;
    private float _aside, _up;

    /// <summary>Only faces move it. At the window's edge and below a counter it is gone.</summary>
    public bool StaysOverSpot { get; init; }

    /// <summary>Where its spot is, as a share of its width from the left.</summary>
    public float SpotBelow => Math.Clamp(0.5f - _aside, Tip, 1 - Tip);

    void ILateStep.LateStep(float seconds)
    {
        var size = Object.Rectangle.Size;
        var box = Plates.OnWindow(Object.Parent!, default, size);
        if (box.Height <= 0) return;
        var down = StaysOverSpot ? 0 : Math.Clamp((Room - box.Y) / box.Height, 0, 1);
        var isSeen = KeepsOffHud.IsInPicture(World, box.Move(0, down * box.Height)); // out there nothing is in its way
        _aside = _aside.Toward(isSeen ? FindRoom(box.Move(0, down * box.Height)) : 0, seconds / Seconds);
        _up = _up.Toward(isSeen ? FindWayOffFaces(box.Move(_aside * box.Width, down * box.Height)) : 0, seconds / Seconds);
        _edges.Middle = size * new Vector2(_aside, _up - down);
        Object.Rectangle.Position = _edges.Middle;
    }

    protected override void OnCreated() => _edges = Object.Parent!.Get<KeepsOffHud>();

    /// <summary>Not before: what hangs over him is made together with him.</summary>
    protected override void OnStarted() => _player = Object.Container.Find<IPlayer>();

    /// <summary>As a share of its height, and below 0 where it has to go down.</summary>
    private float FindWayOffFaces(Rect box)
    {
        if (_player?.CurrentMoveController?.Transform.Find<Silhouette>() is not { } rider) return 0;
        var up = FindWay(box, rider, up: true) / box.Height;
        if (up == 0) return 0;
        var down = FindWay(box, rider, up: false) / box.Height;
        var (canRise, canSink) = (up <= Highest && box.Y - up * box.Height >= Room, down <= Highest);
        if (!canRise || !canSink) return canRise ? up : canSink ? -down : 0;
        return up + (_up < 0 ? Second : 0) <= down + (_up > 0 ? Second : 0) ? up : -down;
    }

    private static float FindWay(Rect box, Silhouette rider, bool up)
    {
        var way = 0f;
        for (var pass = 0; pass < rider.Faces.Length; pass++) // clear of one it may lie on the next
            foreach (var one in rider.Faces)
            {
                var face = Plates.OnWindow(rider, one);
                if (face.Overlap(box.Move(0, up ? -way : way)) is { Width: > 0, Height: > 0 }) way = up ? box.Bottom - face.Y : face.Bottom - box.Y;
            }
        return way;
    }

    /// <summary>A little more than it needs, so that it is not gone for a moment while the camera moves.</summary>
    private float FindRoom(Rect box) => StaysOverSpot ? 0
        : (World.Find<HudEdges>()?.FindWayAside(box.Grow(2 * KeepsOffHud.Room), Furthest * box.Width) ?? 0) / box.Width;
}
