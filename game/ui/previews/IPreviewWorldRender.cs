namespace GameModules.UIFeatures.PreviewRender;

/// <summary>Something small and solid that a screen shows and the player may turn.</summary>
public interface IPreviewWorldRender
{
    /// <param name="delta">How far the pointer was dragged, in pixels.</param>
    /// <param name="speed">Degrees for each pixel.</param>
    void Rotate(Vector2 delta, float speed);

    void ResetChanges();
}
