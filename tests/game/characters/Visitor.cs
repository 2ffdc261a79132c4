/// <summary>Somebody with a stack in his hands whom areas take for the rider, and who is where the test puts him.</summary>
internal sealed class Visitor : Component, IInteractionEntity, IMovableObject, IItemHolderOwner
{
    /// <summary>
    /// 50 metres behind the origin, where tests that build near the origin have nothing for him to
    /// touch.
    /// </summary>
    public static Vector3 Away => new(0, 0, -50);

    public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Player };
    /// <summary>
    /// Null until Put fills it, so a visitor has to be made through Put.
    /// </summary>
    public IItemHolder ItemHolder { get; private set; } = null!;
    public bool IsMoving { get; set; }

    /// <summary>Far from everything.</summary>
    public static Visitor Put(TestWorld test, int slots = 6) => Put(test.World.Lasting, Away, slots).Get<Visitor>();

    /// <summary>
    /// Puts the object under its parent last, when stack, trigger and interactor are in place and
    /// the interactor is bound to him.
    /// </summary>
    public static SceneObject Put(SceneObject under, Vector3 at, int slots = 6)
    {
        var one = new SceneObject("Visitor") { LocalPosition = at };
        var visitor = new Visitor();
        visitor.ItemHolder = Stack(one, slots);
        one.With(visitor, new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) }).Add(visitor.Interactor).Bind(visitor);
        return under.Add(one);
    }

    /// <summary>
    /// Slots are stacked 0.25 apart, so six reach from 0 to 1.25. They exist before the holder is
    /// added, and without a filter it takes everything.
    /// </summary>
    public static ItemHolder Stack(SceneObject under, int slots, ItemFilter? filter = null)
    {
        var stack = new SceneObject("Stack");
        for (var i = 0; i < slots; i++) stack.AddChild("Slot", new(0, i * 0.25f, 0)).Add(new ItemSlot());
        var holder = stack.Add(new ItemHolder { Filter = filter ?? ItemFilter.Everything });
        under.Add(stack);
        return holder;
    }
}
