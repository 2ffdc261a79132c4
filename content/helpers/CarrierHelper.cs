/*
 * Gathers what a carrier needs for a job: shelves to fill, sources to fetch from, perhaps a can,
 * and the excuses he gives while he stands about. Build collects the shelves through Stocked, then
 * offers a factory whose lambda makes his components, excuses included. The direction of a
 * transfer and the wares of the job decide which shelves count; troughs are taken without that
 * test.
 */
using Content.Places;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Keeps the shelves of some places filled.</summary>
internal static class CarrierHelper
{
    public static AssistantSpawner Build(Job job)
    {
        // Listed once up front, so that Holders and the AfterYou excuses refer to the same
        // destinations.
        CarrierAssistantDestination[] shelves = [.. job.WorkPlaces.SelectMany(place => Stocked(place, job))];
        return job.Offer(new CarrierAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(() =>
            [
                new CarrierAssistantStateMachineInstaller(), new CarrierAssistant(), new GivesWay(),
                .. Complaint(job),
                .. Courtesy(shelves),
                .. TheyWantYou.Around(job),
                .. Rests(job),
            ]),
            Holders = shelves,
            Spawners = Shelves(job.Sources, TransferType.Output, job.Wares),
            Trashes = job.Can == null ? [] : [new(job.Can.InteractableArea, job.Can.ItemHolder)],
            WorkPlaces = job.Served,
        });
    }

    /// <summary>
    /// A shelf without a FirstTime, or with one that is over, gets no excuse. Any other needs at
    /// least one filter, as the first names the ware.
    /// </summary>
    private static IEnumerable<AfterYou> Courtesy(CarrierAssistantDestination[] shelves) =>
        from shelf in shelves
        where shelf.FirstTime is { IsOver: false }
        let ware = WareRow.Find(shelf.Holder.ItemFilter.Filters[0].UniqueID)!
        select new AfterYou(shelf) { Words = HelperWords.AfterYou(ware.Called) };

    /// <summary>
    /// Both excuses are of one type, so HasOther does not count one against the other, while an
    /// AfterYou or HeldUp that holds keeps both quiet.
    /// </summary>
    private static Awaits[] Rests(Job job)
    {
        var wares = string.Join(" and ", job.Wares.Select(static name => WareRow.Find(name)!.Called));
        return
        [
            new(static one => one.Get<CarrierAssistant>().TargetHolder == null) { Words = HelperWords.ShelvesFull(wares) },
            new(static one => one.Get<CarrierAssistant>().IsWaitingForGoods) { Words = HelperWords.NothingToFetch(wares) },
        ];
    }

    /// <summary>Only one who feeds a machine depends on who carries on.</summary>
    private static HeldUp[] Complaint(Job job)
    {
        if (job.Customers.Length == 0) return [];
        // First throws when no work place has an output shelf, so a job with customers needs one.
        var made = job.WorkPlaces.Select(place => ShelfOf(place, TransferType.Output)).OfType<ItemHolder>().First();
        ItemHolder[] shelves = [.. job.Customers.Select(site => ShelfOf(site.Object, TransferType.Input)!)];
        // Each excuse gets all the shelves and its own: if the second and third of three are
        // empty, only the second's can hold.
        return [.. job.Customers.Zip(shelves, (site, shelf) =>
            new HeldUp(made, shelves, shelf) { Words = HelperWords.HeldUp(site.Row.Ware!.Called, site.Row.CalledInTurn) })];
    }

    private static ItemHolder? ShelfOf(SceneObject place, TransferType type) =>
        place.All<ItemTransferMediator>().Find(transfer => transfer.Type == type)?.ItemHolder as ItemHolder;

    private static IEnumerable<CarrierAssistantDestination> Stocked(SceneObject place, Job job)
    {
        // All shelves of the place share this one, so they stop being a first time together; it is
        // null if the job has no FirstTimes.
        var first = job.FirstTimes?.Stocking(place);
        return Shelves([place], TransferType.Input, job.Wares).Concat(Troughs(place)).Select(shelf => shelf with { FirstTime = first });
    }

    /// <summary>
    /// One accepted ware is enough for a shelf to count. The cast demands that its holder is an
    /// ItemHolder.
    /// </summary>
    private static CarrierAssistantDestination[] Shelves(IEnumerable<SceneObject> places, TransferType type, string[] wares) =>
    [
        .. places.SelectMany(place => place.All<ItemTransferMediator>())
            .Where(transfer => transfer.Type == type && Array.Exists(wares, transfer.ItemHolder.ItemFilter.ContainsFilter))
            .Select(transfer => new CarrierAssistantDestination(transfer.InteractableArea, (ItemHolder)transfer.ItemHolder)),
    ];

    private static IEnumerable<CarrierAssistantDestination> Troughs(SceneObject place) => place.All<LiquidTransferMediator>()
        .Select(pouring => new CarrierAssistantDestination(pouring.InteractableArea, (LiquidHolder)pouring.TargetHolder) { LitersEach = Wares.BucketLiters });
}
