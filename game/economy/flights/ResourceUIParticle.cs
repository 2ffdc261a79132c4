/*
 * Flashes an icon by laying white over it and fading that to clear, with sparks if there are any.
 * Between uses it is hidden by a scale of zero, not by switching its object off.
 */
namespace GameModules.GameResources.UI;

/// <summary>The icon of a currency, which flashes and sparkles as it appears.</summary>
public sealed class ResourceUIParticle : Component, IStandaloneUIParticle
{
    public required Image Renderer { get; init; }
    public Sparks? SpawnVFX { get; init; }
    public float FlickDuration { get; init; } = 0.2f;
    public Easing FlickCurve { get; init; } = Ease.OutQuad;

    public void Play()
    {
        SpawnVFX?.Play();
        Renderer.Cover = Color.White;
        // An earlier flash would go on writing the same cover.
        World.Tweens.StopAll(Renderer);
        World.Tweens.To(Renderer, static image => image.Cover, static (image, value) => image.Cover = value, Color.Clear, FlickDuration).With(FlickCurve);
    }

    public void OnSpawn() => Object.LocalScale = Vector3.One;

    public void OnDespawn() => Object.LocalScale = Vector3.Zero;
}
