using Content.Art.Effects;
using Content.Sounds;

namespace Content.Places;

/// <summary>Makes buckets of fruit of apples: a screw turns, and squeezes them in a tub. They lie on the tables to both sides of it.</summary>
internal static class FruitMill
{
    private const float Seconds = 2, Squeezes = 2, Travel = 0.28f; // metres

    private static readonly Vector3 Apples = new(1.9f, 0.92f, 0), Buckets = new(-1.9f, 0.92f, 0), Tub = new(0, 0.95f, 0);

    public static void Build(Site site)
    {
        var mill = Machine.Build(site, Handover.Delivery(site, Apples), Handover.Pickup(site, Buckets), Seconds);
        var screw = Machine.Part(site, "mill_screw", Tub);
        var pulp = GardenEffects.Pulp with { Loops = false, Rate = 0, Burst = 22, Duration = 0.1f, Spread = new(0.9f, 0, 0.9f) };
        site.Object.Add(new Strokes(mill)
        {
            Beat = Seconds / Squeezes,
            Move = share =>
            {
                screw.LocalPosition = Tub + Vector3.UnitY * (Travel * MathF.Sin(share * MathF.PI));
                screw.LocalRotation = Angles.Turn(0, share * Angles.PerTurn / 2, 0);
            },
            Piece = Machine.Part(site, "mill_apples", Tub).Off(),
            Sound = site.Object.Add(new Heard("squeeze") { OnAppearing = false }),
            Effects = [Machine.Effect(site, pulp, Tub)],
        });
    }
}
