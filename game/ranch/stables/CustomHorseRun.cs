namespace GameCore.Gameplay.Breeding;

/// <summary>Sends a horse along a line, from its start to where a target is. Its hooves keep pace by themselves.</summary>
public sealed class CustomHorseRun(Spline spline, SplineNavigator splineNavigator, Vector3 target)
{
    /// <summary>Puts it at the start of the line.</summary>
    public void LineUp() => splineNavigator.SetSpline(spline);

    public void StartRun(Action? onArrived = null)
    {
        LineUp();
        splineNavigator.MoveTo(target, onCompleted: onArrived);
    }
}
