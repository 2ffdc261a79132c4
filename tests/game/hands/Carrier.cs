/// <summary>Somebody with a stack in his hands, who is where the test puts him.</summary>
internal sealed class Carrier : Component, IInteractionEntity, IMovableObject, IItemHolderOwner
{
    public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Player };
    public IItemHolder ItemHolder { get; private set; } = null!;
    public bool IsMoving { get; set; }

    /// <summary>
    /// ItemHolder is null until this method has built the stack, so a carrier should be made only
    /// here. He starts at Away, and the test brings him in by setting his position.
    /// </summary>
    public static Carrier Put(TestWorld test, int slots = 6)
    {
        var carrier = new Carrier();
        var one = test.Put(carrier, new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) }, carrier.Interactor);
        carrier.ItemHolder = Stack(one, slots);
        carrier.Interactor.Bind(carrier);
        one.Position = Away;
        return carrier;
    }

    public static Vector3 Away => new(0, 0, -50);

    /// <summary>
    /// The slots are added before the holder and lie 0.25 apart: with 6 the highest is at 1.25. No
    /// filter means that everything is accepted.
    /// </summary>
    public static ItemHolder Stack(SceneObject under, int slots, ItemFilter? filter = null)
    {
        var stack = new SceneObject("Stack");
        for (var i = 0; i < slots; i++)
            stack.AddChild("Slot", new(0, i * 0.25f, 0)).Add(new ItemSlot());
        var holder = stack.Add(new ItemHolder { Filter = filter ?? ItemFilter.Everything });
        under.Add(stack);
        return holder;
    }
}
