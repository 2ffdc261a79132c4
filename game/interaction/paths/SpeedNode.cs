namespace GameModules.InteractableSystem;

/// <summary>Metres per second, between two values as a curve from 0 to 1 says.</summary>
public readonly record struct SpeedNode(float Min, float Max, Curve Curve)
{
    public float At(float place) => Min + (Max - Min) * Math.Clamp(Curve.At(place), 0, 1);
}
