/*
 * Adds only the tracker and objective types; the counting is all inherited.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class BarnWaterPumpTaskTarget : BaseTrackerTaskTarget<PumpTaskTracker, BarnWaterPompObjective>;
