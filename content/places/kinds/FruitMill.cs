namespace Content.Places;

/// <summary>Makes buckets of fruit of apples. They lie on the tables to both sides of its press.</summary>
internal static class FruitMill
{
    private const float Seconds = 2;

    private static readonly Vector3 Apples = new(1.9f, 0.92f, 0), Buckets = new(-1.9f, 0.92f, 0);

    public static void Build(Site site) => Machine.Build(site, Handover.Delivery(site, Apples), Handover.Pickup(site, Buckets), Seconds);
}
