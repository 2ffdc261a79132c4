namespace Content.Interface;

/// <summary>What floats in the world is gone before it slides under a counter or a button, and while the camera is close to a great moment.</summary>
internal sealed class KeepsOffHud : Component, ISightStep
{
    public const float Room = 12; // pixels

    private const float Seconds = 0.15f;
    private const float MostCut = 0.04f; // of its surface: its rim, and no digit
    private const float Faint = 0.5f; // one reads through what is no more than that

    private Canvas _canvas = null!;
    private ICameraController? _camera;

    /// <summary>Whoever moves what is on the canvas does so now: where the last frame had it, the camera may have brought a counter.</summary>
    public event Action<float>? Placing;

    /// <summary>Of what is on the canvas, in its units.</summary>
    public Vector2 Middle { get; set; }

    /// <summary>Then it is gone, too, before the window's edge cuts it: half a price is another price.</summary>
    public bool IsAllOrNothing { get; set; }

    /// <summary>The rider says it: also where he only looks on, but not over what the camera has gone to, be it himself with somebody else.</summary>
    public bool IsRiders { get; set; }

    /// <summary>It is gone for as long as this is set.</summary>
    public bool GivesWay { get; set; }

    /// <summary>Whether the window's edge takes more than that share of it.</summary>
    public static bool IsCut(World world, Rect box, float most = MostCut)
    {
        var seen = box.Overlap(new(0, 0, world.Input.Size.X, world.Input.Size.Y));
        return seen.Width * seen.Height < (1 - most) * box.Width * box.Height;
    }

    /// <summary>Whether any of it is in the window, or so near to it that a counter or a button could matter.</summary>
    public static bool IsInPicture(World world, Rect box) =>
        box.Overlap(new Rect(0, 0, world.Input.Size.X, world.Input.Size.Y).Grow(2 * Room)) is { Width: > 0, Height: > 0 };

    void ILateStep.LateStep(float seconds)
    {
        Placing?.Invoke(seconds);
        _canvas.Opacity = _canvas.Opacity.Toward(IsSeen(Plates.OnWindow(Object, Middle, _canvas.Rectangle.Size)) ? 1 : 0, seconds / Seconds);
    }

    protected override void OnCreated() => _canvas = Object.Get<Canvas>();

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;

    private bool IsSeen(Rect box) =>
        !GivesWay
        && (_camera == null || (IsRiders ? !_camera.IsAway : _camera.MayShow(Object)))
        && !(IsAllOrNothing && IsCut(World, box))
        && !(IsInPicture(World, box) && (World.Find<HudEdges>()?.Touches(box.Grow(Room)) == true || IsUnderStick(box)));

    /// <summary>It hides nothing while the keys steer.</summary>
    private bool IsUnderStick(Rect box) =>
        World.Find<Joystick>() is { IsWorking: true, Stick: { } ring } && ring.Object.Find<Group>() is { Opacity: > Faint }
        && ring.OnWindow.Overlap(box) is { Width: > 0, Height: > 0 };
}
