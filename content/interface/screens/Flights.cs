using static Engine.Tree;

namespace Content.Screens;

/// <summary>Icons that fly over the screen.</summary>
public static class Flights
{
    private const float Size = 76;

    private static readonly Template Icon = new("FlyingIcon", one =>
    {
        var image = new Image { Shade = Color.Hex(0x4A2430, 0.3f) };
        one.Size(Size, Size).With(image, new ResourceUIParticle { Renderer = image });
        one.Rectangle.IsFree = true;
    });

    /// <summary>Lets icons fly to the middle of a thing.</summary>
    public static UIParticleAnimator To(SceneObject holder) => new() { ParticleTemplate = Icon, Holder = holder };
}
