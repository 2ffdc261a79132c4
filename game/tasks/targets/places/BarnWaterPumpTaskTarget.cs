namespace GameCore.Gameplay.Tasks;

public sealed class BarnWaterPumpTaskTarget : BaseTrackerTaskTarget<PumpTaskTracker, BarnWaterPompObjective>;
