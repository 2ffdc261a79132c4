/*
 * Assembles the object of a hired helper: the parts of his trade come first, then walking, looks,
 * hands with slots for his wares, and the grips. The trade is passed as a function and called
 * inside the builder, so that each figure built gets components of its own.
 */
using Content.Templates;

namespace Content.Helpers;

/// <summary>What every hired helper consists of, beside the trade.</summary>
internal static class HelperTemplate
{
    private const int InStack = 4;
    private const float SlotHeight = 0.33f, SlotWidth = 0.34f;

    public static Template Make(string name, Template look, float pace, string[] wares, int armful, Func<Component[]> trade) => new(name, one =>
    {
        foreach (var part in trade()) one.Add(part);
        one.Add(new Walker { Speed = pace, SharesGoal = true });
        one.Add(new NavMeshNavigator());
        one.Add(new ActorAnimatorController());
        look.Build(one);
        Touchable.Add(one, InteractionEntityType.Assistant);
        var hands = one.AddChild("Hands", new(0, 0.72f, 0.42f));
        // Rounded up: an armful of 6 gives (6 + 3) / 4 = 2 stacks. Slot i then goes to column i %
        // 2, at x -0.17 or 0.17, and to row i / 2, so both grow evenly.
        var stacks = (armful + InStack - 1) / InStack;
        for (var i = 0; i < armful; i++)
            hands.AddChild("Slot", new((i % stacks - (stacks - 1) / 2f) * SlotWidth, i / stacks * SlotHeight, 0)).Add(new ItemSlot());
        hands.Add(new ItemHolder { Filter = new(wares.Select(static ware => new ItemData { UniqueID = ware })) }); // nothing else that he passes
        one.Add(new CharacterIKController { Settings = [Grip(one, Limb.LeftHand), Grip(one, Limb.RightHand)] });
        one.Add(new CharacterItemHolderController { Hands = [new(Limb.RightHand, one.Get<Animator>().Bone("RightHand"))] });
        one.Add(new Friendly());
    });

    private static IKSettings Grip(SceneObject one, Limb hand) => new(hand, one.AddChild($"{hand}", new(0, 0.86f, 0.42f)));
}
