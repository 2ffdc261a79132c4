/// <summary>Lets go of pictures that cameras have drawn when a scene ends.</summary>
internal sealed class RenderTextureCleaner : Component
{
    public required Sprite?[] RenderTextures { get; init; }

    protected override void OnEnabled() => World.Scenes.Unloaded += Clean;

    protected override void OnDisabled() => World.Scenes.Unloaded -= Clean;

    private void Clean(Scene scene) => Array.Clear(RenderTextures);
}
