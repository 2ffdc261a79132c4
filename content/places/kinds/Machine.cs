namespace Content.Places;

/// <summary>Takes one ware and gives another.</summary>
public static class Machine
{
    public static void Build(Site site)
    {
        Source.Build(site);
        Store.Build(site);
    }
}
