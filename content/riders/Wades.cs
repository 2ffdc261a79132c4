namespace Content.Riders;

/// <summary>A guest's horse keeps to its line, which lies on the water. Its legs are in it.</summary>
/// <param name="figure">What is seen of the horse, with its rider.</param>
internal sealed class Wades(SceneObject figure) : Component, IFrameStep
{
    void IFrameStep.FrameStep(float seconds)
    {
        var depth = World.Space.DepthAt(Object.Position);
        if (figure.LocalPosition.Y != -depth) figure.LocalPosition = new(0, -depth, 0);
    }
}
