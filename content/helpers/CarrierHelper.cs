using Content.Interface;

namespace Content.Helpers;

/// <summary>Keeps the shelves of some places filled.</summary>
internal static class CarrierHelper
{
    public static AssistantSpawner Build(Job job) => job.Offer(new CarrierAssistantFactory
    {
        AssistantWorldHolder = job.Home,
        AssistantsData = job.Both(() => [new CarrierAssistantStateMachineInstaller(), new CarrierAssistant(), .. Complaint(job)]),
        Holders = [.. Shelves(job.WorkPlaces, TransferType.Input, job.Wares), .. Troughs(job.WorkPlaces)],
        Spawners = Shelves(job.Sources, TransferType.Output, job.Wares),
        Trashes = job.Wares.Length > 1 ? Cans(job) : [], // of one ware nothing is ever left over for long
        WorkPlaces = job.Served,
    });

    /// <summary>Only one who feeds a machine depends on who carries on.</summary>
    private static HeldUp[] Complaint(Job job) => job.Customers.Length == 0 ? [] :
    [
        new(ShelfOf(job.WorkPlaces[0], TransferType.Output), [.. job.Customers.Select(site => ShelfOf(site.Object, TransferType.Input))])
        {
            Words = $"Who takes the {job.Customers[0].Row.Ware!.Icon.Inline} to the guests? Then I can go on!",
        },
    ];

    private static ItemHolder ShelfOf(SceneObject place, TransferType type) =>
        (ItemHolder)place.All<ItemTransferMediator>().First(transfer => transfer.Type == type).ItemHolder;

    private static CarrierAssistantDestination[] Shelves(IEnumerable<SceneObject> places, TransferType type, string[] wares) =>
    [
        .. places.SelectMany(place => place.All<ItemTransferMediator>())
            .Where(transfer => transfer.Type == type && Array.Exists(wares, transfer.ItemHolder.ItemFilter.ContainsFilter))
            .Select(transfer => new CarrierAssistantDestination(transfer.InteractableArea, (ItemHolder)transfer.ItemHolder)),
    ];

    private static IEnumerable<CarrierAssistantDestination> Troughs(IEnumerable<SceneObject> places) => places
        .SelectMany(place => place.All<LiquidTransferMediator>())
        .Select(pouring => new CarrierAssistantDestination(pouring.InteractableArea, (LiquidHolder)pouring.TargetHolder));

    /// <summary>The one nearest to his home comes first.</summary>
    private static CarrierAssistantDestination[] Cans(Job job) =>
    [
        .. job.Cans.OrderBy(can => Vector3.Distance(can.Object.Position, job.Home.Position))
            .Select(can => new CarrierAssistantDestination(can.InteractableArea, can.ItemHolder)),
    ];
}
