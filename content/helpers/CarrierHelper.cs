namespace Content.Helpers;

/// <summary>Keeps the shelves of some places filled.</summary>
internal static class CarrierHelper
{
    public static AssistantSpawner Build(Job job) => job.Offer(new CarrierAssistantFactory
    {
        AssistantWorldHolder = job.Home,
        AssistantsData = job.Both(static () => [new CarrierAssistantStateMachineInstaller(), new CarrierAssistant()]),
        Holders = Shelves(job.WorkPlaces, TransferType.Input, job.Wares),
        Spawners = Shelves(job.Sources, TransferType.Output, job.Wares),
        WorkPlaces = [.. job.WorkPlaces.Select(place => place.Find<ActorInteractablePlace>()).OfType<IInteractablePlace>()],
    });

    private static CarrierAssistantDestination[] Shelves(IEnumerable<SceneObject> places, TransferType type, string[] wares) =>
    [
        .. places.SelectMany(place => place.All<ItemTransferMediator>())
            .Where(transfer => transfer.Type == type && Array.Exists(wares, transfer.ItemHolder.ItemFilter.ContainsFilter))
            .Select(transfer => new CarrierAssistantDestination(transfer.InteractableArea, (ItemHolder)transfer.ItemHolder)),
    ];
}
