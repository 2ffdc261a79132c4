using Content.Art.Effects;
using Content.Sounds;

namespace Content.Places;

/// <summary>Makes horseshoes of iron: a trip hammer beats a glowing shoe. The bars lie on the bench to one side of it, the shoes on the other.</summary>
internal static class Anvil
{
    private const float Seconds = 2, Blows = 3, Lift = 50, Falls = 0.85f; // degrees; the share of a stroke after which the hammer drops

    private static readonly Vector3 Bars = new(-1.9f, 0.92f, 0), Shoes = new(1.9f, 0.92f, 0), Face = new(-0.08f, 1.08f, 0), Hinge = new(-0.08f, 1.32f, -1);

    public static void Build(Site site)
    {
        var anvil = Machine.Build(site, Handover.Delivery(site, Bars), Handover.Pickup(site, Shoes), Seconds);
        var hammer = Machine.Part(site, "trip_hammer", Hinge);
        Machine.Part(site, "trip_hammer_post", Hinge with { Y = 0 });
        site.Object.Add(new Strokes(anvil)
        {
            Beat = Seconds / Blows,
            Move = share => hammer.LocalRotation = Angles.Turn(-Lift * Height(share), 0, 0),
            Piece = Machine.Part(site, "glowing_shoe", Face).Off(),
            Sound = site.Object.Add(new Heard("anvil") { OnAppearing = false }),
            Effects = [Machine.Effect(site, GardenEffects.Sparks, Face), Machine.Effect(site, GardenEffects.Flash, Face)],
        });
    }

    /// <summary>Slowly up, and down at once.</summary>
    private static float Height(float share) => share < Falls ? MathF.Sin(share / Falls * MathF.PI / 2) : (1 - share) / (1 - Falls);
}
