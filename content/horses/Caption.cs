namespace Content.Horses;

/// <summary>Words about what the camera has come close to: they keep their place in the picture, from whatever side it looks.</summary>
/// <param name="down">Of the picture.</param>
internal sealed class Caption(float down) : Component
{
    private const float Ahead = 4.4f; // metres
    private const float Widest = 0.92f; // of the picture

    private IDisposable? _hook;
    private ICameraController? _camera;
    private Vector3 _home;

    /// <summary>While no great moment is shown it hangs where it was put.</summary>
    public bool HangsOtherwise { get; init; }

    protected override void OnCreated() => _home = Object.LocalPosition;

    protected override void OnEnabled() => _hook = World.Frame.On(Phase.Cameras, Place); // after the camera itself

    protected override void OnDisabled() => _hook?.Dispose();

    private void Place()
    {
        if (World.Views.Camera is not { } camera) return;
        if (HangsOtherwise && _camera is not { IsCloseUp: true })
        {
            Object.LocalPosition = _home;
            return;
        }
        var (window, width) = (World.Input.Size, Object.Get<Canvas>().Rectangle.Size.X * Object.LocalScale.X);
        var ahead = MathF.Max(Ahead, width * camera.PixelsInMetre(1) / (window.X * Widest)); // further away it is smaller
        Object.Place(camera.At(window * new Vector2(0.5f, down), ahead), camera.Object.Rotation);
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}
