using Content.Horses;
using Content.Places;
using Content.Scenes;

namespace Content.Levels;

/// <summary>The horse that the player rides, and those that wait to be found.</summary>
internal sealed class HorsesPart : IScenePart
{
    /// <summary>The first horse is chosen here, once it has been brought hay.</summary>
    public bool IsHome { get; init; }

    public void Build(SceneInMaking scene)
    {
        ICondition[] openers = IsHome ? [Hay(scene.Places)] : [];
        var horses = HorseYard.Build(scene.Root.AddChild("Horses"), scene.Container, scene.Scenery, openers);
        FoundHorses.Build(horses, scene.Container, scene.Scenery, scene.Breakables);
    }

    /// <summary>Horses come where there is hay.</summary>
    private static NeedItemCondition Hay(UsedPlaces places)
    {
        var id = Handover.IdOf(HorseYard.FirstHorse, TransferType.Input);
        var delivery = places.Root.All<ItemTransferMediator>().First(one => one.ID == id);
        return new() { ItemHolder = (ItemHolder)delivery.ItemHolder, InteractableArea = delivery.InteractableArea };
    }
}
