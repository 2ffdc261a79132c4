namespace GameModules.UIFeatures.PreviewRender;

/// <summary>The part of a screen on which a preview is turned by dragging.</summary>
public sealed class PreviewRender : Component, IDrag
{
    private IPreviewWorldRender? _previewWorld;

    /// <summary>Degrees for each pixel.</summary>
    public float RotationSpeed { get; init; } = 0.5f;

    public event Action? OnTurned;

    public void Bind(IPreviewWorldRender previewWorld) => _previewWorld = previewWorld;

    public void Unbind() => _previewWorld = null;

    public void ResetPreview()
    {
        if (_previewWorld == null) World.Log.Error("PreviewWorld is null");
        else _previewWorld.ResetChanges();
    }

    void IDrag.Dragged(PointerEvent pointer)
    {
        _previewWorld?.Rotate(pointer.Moved, RotationSpeed);
        OnTurned?.Invoke();
    }
}
