/*
 * Build stocks a rack and adds this component, which looks every half second and spawns a tool
 * only if the spawner can and nobody inside the area still holds one.
 */
namespace Content.Places;

/// <summary>Hands out one tool at a time: the next is laid out when whoever has taken it has gone.</summary>
internal sealed class ToolBench(ItemSpawner tools, InteractableArea area) : Component
{
    private const float LookEvery = 0.5f;

    private static readonly Vector3 Top = new(-0.35f, 0.98f, 0.3f);

    public static void Build(Site site)
    {
        var rack = Handover.Pickup(site, Top, rows: 1);
        var tools = rack.Object.Add(new ItemSpawner { ItemPrefab = site.Product.Template, ItemHolder = rack });
        site.Object.Add(new ToolBench(tools, site.Object.Get<ItemTransferMediator>().InteractableArea));
    }

    protected override void OnEnabled() => Run(LayOut());

    private IEnumerator<Wait> LayOut()
    {
        // Kept in one delegate, so that the endless loop need not create another at each look.
        Predicate<IInteractionEntity> hasTool = HasTool;
        while (true)
        {
            yield return Wait.Seconds(LookEvery);
            if (tools.IsCanSpawn && area.FindInside(hasTool) == null) tools.Spawn();
        }
    }

    /// <summary>
    /// Whoever owns no item holder counts as empty-handed; the rack's own filter decides what a
    /// tool is.
    /// </summary>
    private bool HasTool(IInteractionEntity entity) => entity is IItemHolderOwner owner && owner.ItemHolder.GetItemCount(tools.ItemHolder.ItemFilter) > 0;
}
