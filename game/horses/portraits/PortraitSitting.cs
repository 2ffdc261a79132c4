namespace GameCore.Gameplay.Breeding;

/// <summary>
/// One figure that wears one look after the other before a camera. It stands in a world of its own, so it needs no scene, and
/// leaves nothing behind in one.
/// </summary>
internal sealed class PortraitSitting : IDisposable
{
    private readonly World _studio;
    private readonly PreviewHorse _previewHorse;

    public PortraitSitting(World game, Template previewHorseTemplate)
    {
        _studio = game.OpenStudio();
        new PoolInstaller().Install(_studio.Container);
        _previewHorse = previewHorseTemplate.Copy(_studio.Container, _studio.Lasting).Get<PreviewHorse>();
    }

    /// <summary>The same picture each time: whoever wants to keep it copies it.</summary>
    public Picture Take(HorseVisualStyle look)
    {
        _previewHorse.ApplyVisual(GrownStage.Adult, look);
        _studio.Step(0); // gives the figure the build of this horse
        return _previewHorse.RenderCamera.Take();
    }

    public void Dispose() => _studio.Dispose();
}
