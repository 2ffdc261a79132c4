using Content.Interface;

namespace Content.Horses;

/// <summary>
/// Words about what the camera has come close to: they keep their place in the picture, from whatever side it looks. Where a face would be behind
/// them as they come, they stand at the opposite edge.
/// </summary>
/// <param name="down">Of the picture.</param>
internal sealed class Caption(float down) : Component
{
    private const float Ahead = 4.4f; // metres
    private const float Widest = 0.92f; // of the picture

    private const string Head = "Head"; // of horses and people
    private const float HalfFace = 0.4f; // metres, muzzle and all

    private IDisposable? _hook;
    private ICameraController? _camera;
    private Vector3 _home;
    private float? _down; // once it is known how wide they are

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
        Place(camera, _down ?? down);
        if (_down != null || HangsOtherwise || Object.Get<Canvas>().Rectangle.Size.X <= 0) return;
        _down = HidesFace(camera) ? 1 - down : down;
        Place(camera, _down.Value);
    }

    private void Place(Camera camera, float height)
    {
        var (window, width) = (World.Input.Size, Object.Get<Canvas>().Rectangle.Size.X * Object.LocalScale.X);
        var ahead = MathF.Max(Ahead, width * camera.PixelsInMetre(1) / (window.X * Widest)); // further away it is smaller
        Object.Place(camera.At(window * new Vector2(0.5f, height), ahead), camera.Object.Rotation);
    }

    /// <summary>That of anybody: who looks into the picture from near by counts, too.</summary>
    private bool HidesFace(Camera camera)
    {
        var words = Plates.OnWindow(Object, default, Object.Get<Canvas>().Rectangle.Size);
        foreach (var figure in World.All<Animator>())
        {
            if (!figure.IsWorking || !figure.Skeleton.Bones.Contains(Head) || camera.ToScreen(figure.Bone(Head).Position) is not { Z: > 0 } face) continue;
            var size = 2 * HalfFace * camera.PixelsInMetre(face.Z);
            if (Rect.Around(face.AsVector2(), size, size).Overlap(words) is { Width: > 0, Height: > 0 }) return true;
        }
        return false;
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}
