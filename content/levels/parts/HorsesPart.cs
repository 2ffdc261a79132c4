using Content.Horses;
using Content.Interface;
using Content.Places;
using Content.Scenes;

namespace Content.Levels;

/// <summary>The horse that the player rides, and those that wait to be found.</summary>
internal sealed class HorsesPart : IScenePart
{
    private static readonly Vector3 OverHead = new(0, 2.6f, 0);

    /// <summary>The first horse is chosen here, once it has been brought hay.</summary>
    public bool IsHome { get; init; }

    public void Build(SceneInMaking scene)
    {
        ICondition[] openers = IsHome ? [Hay(scene.Places)] : [];
        var horses = HorseYard.Build(scene.Root.AddChild("Horses"), scene.Container, scene.Scenery, openers);
        FoundHorses.Build(horses, scene);
    }

    /// <summary>Horses come where there is hay. Who has none with him sees that, and once also where it lies.</summary>
    private static NeedItemCondition Hay(UsedPlaces places)
    {
        var delivery = Handing(HorseYard.FirstHorse, TransferType.Input);
        var sign = WishBubble.Add(delivery.InteractableArea.Object, OverHead, Icon.Hay.Sprite, Theme.Honey.Bottom);
        sign.HideImmediately();
        return new()
        {
            ItemHolder = (ItemHolder)delivery.ItemHolder,
            InteractableArea = delivery.InteractableArea,
            InteractionProgressBar = sign,
            HintLocation = Handing("hay_stack", TransferType.Output).InteractableArea.Object,
            HintDuration = 1,
        };

        ItemTransferMediator Handing(string place, TransferType type) =>
            places.Root.All<ItemTransferMediator>().First(one => one.ID == Handover.IdOf(place, type));
    }
}
