namespace Content.Helpers;

/// <summary>Mends the places that break down.</summary>
internal static class ToolHelper
{
    public static AssistantSpawner Build(Job job)
    {
        var repairs = job.WorkPlaces.SelectMany(place => place.All<ToolInteractionBehavior>());
        var benches = job.Sources.SelectMany(place => place.All<ItemTransferMediator>()).Where(transfer => transfer.Type == TransferType.Output);
        return job.Offer(new ToolAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(static () => [new ToolAssistantStateMachineInstaller(), new ToolAssistant()]),
            BrokenPlaces = [.. repairs.Select(repair => new BrokenPlace(repair.InteractableArea, repair))],
            Spawners = [.. benches.Select(bench => new ToolSpawner(bench.InteractableArea, (ItemHolder)bench.ItemHolder))],
            WorkPlaces = job.Served,
        });
    }
}
