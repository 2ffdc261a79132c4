using Content.Art;
using Content.Art.Effects;
using Content.Interface;

namespace Content.Tables;

/// <summary>The axe that is lent for a while.</summary>
internal static class SparklingTool
{
    public const string Piece = "tool_axe_6";

    /// <summary>Is added to the usual damage.</summary>
    public const float Bonus = 3;

    public const int Minutes = 2;

    public static Sprite Icon => Axes.Of(5);

    /// <summary>How much harder it hits, in words.</summary>
    public static string Factor => $"×{1 + Bonus}";

    /// <summary>In the rider's hand it leaves a trail of sparks.</summary>
    public static VisualLevel Look(Kit kit)
    {
        var sparks = EffectArt.LookOf("sparkle") with { Rate = 14, Spread = new(0.3f), Color = Palette.Gold.ToColor() };
        return new() { Level = -1, Icon = Icon, Mesh = kit.Pieces[Piece], Vfxs = [new(new("Sparks", one => one.Add(new ParticleEmitter(sparks))))] };
    }
}
