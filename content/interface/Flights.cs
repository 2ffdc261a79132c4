using static Engine.Tree;

namespace Content.Interface;

/// <summary>Icons that fly over the screen.</summary>
public static class Flights
{
    private const float Size = 76;

    private static readonly Template Icon = new("FlyingIcon", one =>
    {
        var image = new Image { Shade = Color.Hex(0x4A2430, 0.3f) };
        var sparks = new Sparks { Color = Color.Hex(0xFFF1C4) };
        one.Size(Size, Size).With(sparks, image, new ResourceUIParticle { Renderer = image, SpawnVFX = sparks });
        one.Rectangle.IsFree = true;
    });

    /// <summary>Lets icons fly to the middle of a thing.</summary>
    public static UIParticleAnimator To(SceneObject holder) => new() { ParticleTemplate = Icon, Holder = holder };
}
