/// <summary>Somebody whom areas take for the rider, and who is put from place to place.</summary>
internal sealed class Visitor : Component, IInteractionEntity, IMovableObject, IItemHolderOwner
{
    public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Player };

    public IItemHolder ItemHolder { get; private set; } = null!;

    public bool IsMoving => false;

    public static SceneObject Put(SceneObject under, Vector3 at)
    {
        var (one, visitor) = (under.AddChild("Visitor"), new Visitor());
        one.LocalPosition = at;
        visitor.ItemHolder = Carrier.Stack(one, slots: 6);
        one.Add(visitor);
        one.Add(new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) });
        one.Add(visitor.Interactor).Bind(visitor);
        return one;
    }
}
