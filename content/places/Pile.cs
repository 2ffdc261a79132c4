using Content.Art.Effects;
using Content.Scenes;

namespace Content.Places;

/// <summary>Where the money of a place piles up until the rider picks it up.</summary>
public static class Pile
{
    private const int InRow = 3, Rows = 3, Layers = 4;
    private const float Width = 0.42f, Depth = 0.42f, Height = 0.09f;

    /// <summary>Coins stand when they are made. Here they lie flat.</summary>
    private static readonly Quaternion Flat = Angles.Turn(-90, 0, 0);
    private const float CoinRadius = 0.24f, Size = Width * (InRow - 1) + 2 * CoinRadius;
    private const float Reach = 0.74f; // beyond its edge: whoever seems to touch a pile gets it all, but nobody who works beside it
    private const float LastCoins = 2; // seconds: what a guest pays who is served as the rider leaves does not stay behind
    private const float UnderHorse = 0.54f; // a horse reaches further by itself

    /// <param name="place">To which the money is paid.</param>
    /// <param name="id">Of its record.</param>
    /// <param name="at">On the ground, as seen from the place.</param>
    /// <param name="isOfPlace">Whoever stands beside the place itself gets them as well, from whichever side.</param>
    public static IncomeHolder Add(SceneObject place, string id, Vector3 at, bool isOfPlace = false)
    {
        var pile = place.AddChild("Pile", at);
        for (var i = 0; i < InRow * Rows * Layers; i++)
        {
            var column = i % InRow - 1;
            var row = i / InRow % Rows - 1;
            var layer = i / (InRow * Rows);
            pile.AddChild("Slot", new(column * Width, layer * Height, row * Depth + CoinRadius), Flat).Add(new IncomeSlot());
        }
        Answer(pile, Size, isOfPlace ? -at / 2 : default);
        var holder = pile.Add(new IncomeHolder { UniqueID = id, ComesAfter = LastCoins });
        var glimmer = new ParticleSystemsToggleWithColorFade { ParticleSystems = [pile.Add(new ParticleEmitter(EconomyEffects.Waiting))], UseAlphaOnly = true };
        pile.Add(new IncomeHolderParticlesToggle { IncomeHolder = holder, Toggle = pile.Add(glimmer) });
        pile.AddChild("Riches").Add(new Riches(holder));
        return holder;
    }

    /// <summary>Whoever stops beside a pile, or covers it with his body, is given what lies there, whatever that is.</summary>
    /// <param name="pile">It stands in its place already.</param>
    /// <param name="size">How wide it lies, in metres.</param>
    /// <param name="middle">Of the ground from which it is reached, as seen from it.</param>
    public static void Answer(SceneObject pile, float size, Vector3 middle = default)
    {
        pile.Add(new Trigger { Shape = Shape.Cylinder(size / 2 + Reach + middle.Length(), 2, middle + Vector3.UnitY) });
        pile.Add(Area.Ground(Area.Pad(pile, size)));
        foreach (var shape in new[] { Shape.Cylinder(size / 2 + UnderHorse, 2), Area.Pad(pile, size, Area.CoveredBySaddle) })
            pile.Add(new Trigger { Shape = shape, Layer = InteractionLayers.Hooves, Mask = InteractionLayers.Hooves });
    }
}
