using Content.Places;

namespace Content.Helpers;

/// <summary>Keeps all shelves for certain things filled.</summary>
internal static class CarrierHelper
{
    /// <param name="home">Where the helper is hired, and rests.</param>
    /// <param name="id">Under which it is remembered who was hired.</param>
    /// <param name="stars">What the player gets for it.</param>
    /// <param name="places">What lies below this is fetched from, and brought to.</param>
    /// <param name="wares">What the helper carries.</param>
    /// <param name="basic">What the usual helper looks like.</param>
    /// <param name="star">And the fast one.</param>
    public static AssistantSpawner Build(SceneObject home, string id, int stars, SceneObject places, string[] wares, Template basic, Template star)
    {
        var transfers = places.All<ItemTransferMediator>().Where(transfer => Array.Exists(wares, transfer.ItemHolder.ItemFilter.ContainsFilter)).ToArray();
        return home.Add(new AssistantSpawner
        {
            UniqueID = id,
            Stars = stars,
            AssistantFactory = home.Add(new CarrierAssistantFactory
            {
                AssistantWorldHolder = home,
                AssistantsData = HelperTemplate.Both(
                    basic,
                    star,
                    "Keeps the shelves filled.",
                    static () => [new CarrierAssistantStateMachineInstaller(), new CarrierAssistant()]),
                Holders = [.. transfers.Where(static transfer => transfer.Type == TransferType.Input).Select(At)],
                Spawners = [.. transfers.Where(static transfer => transfer.Type == TransferType.Output
                    && ((ItemHolder)transfer.ItemHolder).Object.Find<ItemSpawner>() != null).Select(At)],
                WorkPlaces = [.. transfers.Where(static transfer => transfer.Type == TransferType.Input)
                    .Select(static transfer => transfer.Object.FindAbove<ActorInteractablePlace>())
                    .OfType<IInteractablePlace>()],
            }),
        });
    }

    private static CarrierAssistantDestination At(ItemTransferMediator transfer) => new(transfer.InteractableArea, (ItemHolder)transfer.ItemHolder);
}
