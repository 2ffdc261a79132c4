namespace Content.Horses;

/// <summary>Words about what the camera has come close to: they keep their place in the picture, from whatever side it looks.</summary>
/// <param name="down">Of the picture.</param>
internal sealed class Caption(float down) : Component
{
    private const float Ahead = 4.4f; // metres

    private IDisposable? _hook;

    protected override void OnEnabled() => _hook = World.Frame.On(Phase.Cameras, Place); // after the camera itself

    protected override void OnDisabled() => _hook?.Dispose();

    private void Place()
    {
        if (World.Views.Camera is { } camera) Object.Place(camera.At(World.Input.Size * new Vector2(0.5f, down), Ahead), camera.Object.Rotation);
    }
}
