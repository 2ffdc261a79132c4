namespace GameCore.Gameplay.Breeding;

/// <summary>
/// One figure that wears one look after the other before a camera. It stands in a world of its own, so it needs no scene, and
/// leaves nothing behind in one.
/// </summary>
internal sealed class PortraitSitting : IDisposable
{
    private const float Dressing = 0.6f; // seconds in which all that a horse is given has sprung up on it

    private readonly World _studio;
    private readonly Wardrobe _wardrobe;
    private readonly PreviewHorse _previewHorse;

    public PortraitSitting(World game, Template previewHorseTemplate, Wardrobe wardrobe)
    {
        _wardrobe = wardrobe;
        _studio = game.OpenStudio();
        new PoolInstaller().Install(_studio.Container);
        _previewHorse = previewHorseTemplate.Copy(_studio.Container, _studio.Lasting).Get<PreviewHorse>();
    }

    /// <summary>Paints over the last picture: whoever wants to keep that copies it.</summary>
    /// <param name="look">Of the horse.</param>
    /// <param name="horseID">For one of the player's own, which wears more than it was born with.</param>
    public Picture Take(HorseVisualStyle look, string? horseID)
    {
        _previewHorse.ApplyVisual(GrownStage.Adult, look);
        if (horseID != null && _wardrobe.Has(horseID))
        {
            _wardrobe.Dress(_previewHorse.HorseVisualController, horseID);
            _studio.Step(Dressing);
        }
        _studio.Step(0); // gives the figure the build of this horse
        return _previewHorse.RenderCamera.Take();
    }

    public void Dispose() => _studio.Dispose();
}
