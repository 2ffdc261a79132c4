/*
 * Turns a job into the offer of a helper who pumps. The factory gets the pump's post, the liquid
 * holders of his work places as what he fills, and the places that guests come to.
 */
using Content.Places;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Works one pump, while a trough of his places has room.</summary>
internal static class PumpHelper
{
    public static AssistantSpawner Build(Job job)
    {
        // Only the first source counts as his pump, so the job must name at least one.
        var pump = job.Sources[0];
        return job.Offer(new PumpAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(static () =>
            [
                new PumpAssistantStateMachineInstaller(), new PumpAssistant(), new GivesWay(),
                new Awaits(static one => !one.Get<PumpAssistant>().Context.HasRoom) { Words = HelperWords.AllWet },
            ]),
            PumpInteractableArea = pump.Get<WorkSpot>().Post,
            FirstTime = job.FirstTimes?.Working(pump, MissionKind.WaterPump, MissionKind.BarnWaterPump),
            LiquidHolders = [.. job.WorkPlaces.SelectMany(place => place.All<LiquidHolder>())],
            WorkPlaces = job.Served,
        });
    }
}
