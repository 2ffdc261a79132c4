namespace Content.Places;

/// <summary>A shelf at which nobody is served.</summary>
public static class Store
{
    private static readonly Vector3 Beside = new(0, 0, 1.2f);

    public static void Build(Site site) => Handover.Delivery(site, site.Delivery + Beside);
}
