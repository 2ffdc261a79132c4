/*
 * Turns a job into the offer of a helper who mends. His work places supply what can break, his
 * sources supply the benches where tools come out, and he has words for the time when he has no
 * target.
 */
using Content.Tables;

namespace Content.Helpers;

/// <summary>Mends the places that break down.</summary>
internal static class ToolHelper
{
    public static AssistantSpawner Build(Job job)
    {
        // Only transfers that give something out count, since he comes here to take a tool.
        var benches = job.Sources.SelectMany(place => place.All<ItemTransferMediator>()).Where(transfer => transfer.Type == TransferType.Output);
        return job.Offer(new ToolAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(static () =>
            [
                new ToolAssistantStateMachineInstaller(), new ToolAssistant(), new GivesWay(),
                new Awaits(static one => one.Get<ToolAssistant>().TargetPlace == null) { Words = HelperWords.NothingBroken },
            ]),
            BrokenPlaces = [.. job.WorkPlaces.SelectMany(place => Breakable(place, job))],
            Spawners = [.. benches.Select(bench => new ToolSpawner(bench.InteractableArea, (ItemHolder)bench.ItemHolder))],
            WorkPlaces = job.Served,
        });
    }

    /// <summary>
    /// One entry for each repair behaviour found, so a place without any adds nothing. Without a
    /// story FirstTime stays null.
    /// </summary>
    private static IEnumerable<BrokenPlace> Breakable(SceneObject place, Job job) => place.All<ToolInteractionBehavior>()
        .Select(repair => new BrokenPlace(repair.InteractableArea, repair) { FirstTime = job.FirstTimes?.Working(place, MissionKind.Repair) });
}
