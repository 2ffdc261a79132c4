/*
 * Turns a job into the offer of a helper who serves guests. Each served place becomes a
 * registration spot, and the factory and the excuses work from the same array of spots. The
 * excuses give him something to say when wares or water are lacking, when guests elsewhere want
 * the player, or when nobody has come.
 */
using Content.Places;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Stands where a guest waits for somebody: behind a counter, or beside a horse.</summary>
internal static class RegisterHelper
{
    public static AssistantSpawner Build(Job job)
    {
        // Made once and in the order of job.Served, because Complaints and Thirst zip the two and
        // so pair each place with its own spot.
        RegistrationSpot[] spots = [.. job.Served.Select(place => Spot(place, job))];
        return job.Offer(new RegisterAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(() =>
            [
                new RegisterAssistantStateMachineInstaller(), new RegisterAssistant(), new GivesWay(),
                .. Complaints(job, spots),
                .. Thirst(job, spots),
                .. TheyWantYou.Around(job, spots),
                new Awaits(_ => !Array.Exists(spots, static spot => spot.GuestsCount > 0)) { Words = HelperWords.NoGuests },
            ]),
            RegistrationSpots = spots,
            WorkPlaces = job.Served,
        });
    }

    private static RegistrationSpot Spot(ActorInteractablePlace place, Job job) => new()
    {
        ActorHolder = place.ActorHolder,
        InteractableArea = place.Object.Get<WorkSpot>().Post,
        IsOnFoot = place.Object.Get<WorkSpot>().Work != null,
        FirstTime = job.FirstTimes?.Working(place.Object, MissionKind.Interact, MissionKind.InteractableArea),
    };

    /// <summary>
    /// One excuse for each input shelf, so a place that takes two wares yields two. The shelf's
    /// first filter names the ware, so it must have one that WareRow knows.
    /// </summary>
    private static IEnumerable<EmptyHanded> Complaints(Job job, RegistrationSpot[] spots) =>
        from served in job.Served.Zip(spots)
        from delivery in served.First.Object.All<ItemTransferMediator>()
        where delivery.Type == TransferType.Input
        let shelf = (ItemHolder)delivery.ItemHolder
        let ware = WareRow.Find(shelf.ItemFilter.Filters[0].UniqueID)!
        select new EmptyHanded(served.Second, shelf) { Words = HelperWords.EmptyHanded(ware.Called) };

    private static IEnumerable<RunDry> Thirst(Job job, RegistrationSpot[] spots)
    {
        var baths =
            from served in job.Served.Zip(spots)
            from rinsing in served.First.Object.All<GetLiquidInteractionBehavior>()
            select (served.Second, served.First, rinsing);
        // One excuse covers all baths together, and a helper without any gets none.
        return baths.ToArray() is { Length: > 0 } all ? [new RunDry(all) { Words = HelperWords.RunDry }] : [];
    }
}
