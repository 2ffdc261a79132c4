namespace GameCore.Gameplay.Tasks;

public sealed class ToWaterTheHorseTaskTarget : BaseTrackerTaskTarget<DrinkTaskTracker, ToWaterTheHorseObjective>;
