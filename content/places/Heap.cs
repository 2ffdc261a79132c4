using Content.Scenes;

namespace Content.Places;

/// <summary>Goods of all kinds that the rider has put down in a neat heap. Where he stops beside them he takes them up again.</summary>
internal sealed class Heap(ItemHolder goods, ItemTransmitter hands, InteractableArea area) : Component
{
    private const int Columns = 4, Rows = 2, Layers = 3;
    private static readonly Vector3 Room = new(0.36f, 0.33f, 0.34f);

    private readonly ItemRoute _intoArms = new() { From = goods };

    public static ItemHolder Add(SceneObject root, Vector3 at)
    {
        var heap = root.AddChild("Heap", at);
        for (var i = 0; i < Columns * Rows * Layers; i++)
        {
            var place = new Vector3(i % Columns - (Columns - 1) / 2f, i / (Columns * Rows), i / Columns % Rows);
            heap.AddChild("Slot", place * Room).Add(new ItemSlot());
        }
        var goods = heap.Add(new ItemHolder());
        heap.Add(new Heap(goods, heap.Add(new ItemTransmitter()), Area.Add(heap, default, InteractionEntityType.Player)));
        return goods;
    }

    protected override void OnCreated()
    {
        area.OnAreaEnter += TakeUp;
        goods.OnReserved += Refresh;
        goods.OnUnreserved += Refresh;
        Refresh(goods);
    }

    protected override void OnDestroyed()
    {
        area.OnAreaEnter -= TakeUp;
        goods.OnReserved -= Refresh;
        goods.OnUnreserved -= Refresh;
    }

    /// <summary>Where nothing lies, nothing holds him up.</summary>
    private void Refresh(IItemHolder sender, ItemHolderEventArgs change = default) => area.Object.Active = !goods.IsEmpty;

    private void TakeUp(IInteractionEntity rider)
    {
        _intoArms.To = ((IItemHolderOwner)rider).ItemHolder;
        Run(hands.TransferMultipleItems(_intoArms, fetch: false));
    }
}
