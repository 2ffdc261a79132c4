namespace GameCore.Gameplay.AI;

/// <summary>A horse that keeps to the lines of roads.</summary>
public interface ISplineHorseActor : IHorseActor
{
    SplineNavigator SplineNavigator { get; }
}
