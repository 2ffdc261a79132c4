namespace Content.Places;

/// <summary>Makes horseshoes of iron. The bars lie on the bench to one side of it, the shoes on the other.</summary>
internal static class Anvil
{
    private const float Seconds = 2;

    private static readonly Vector3 Bars = new(-1.9f, 0.92f, 0), Shoes = new(1.9f, 0.92f, 0);

    public static void Build(Site site) => Machine.Build(site, Handover.Delivery(site, Bars), Handover.Pickup(site, Shoes), Seconds);
}
