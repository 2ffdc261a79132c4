namespace GameModules.InteractableSystem;

/// <summary>Parts that turn, and a body that pulses.</summary>
public sealed record ResourceConvertorFeelParameters
{
    /// <summary>Degrees.</summary>
    public Vector3 RotationPerSecond { get; init; } = new(0, 180, 0);

    public bool UseLocalRotation { get; init; } = true;
    public JellyParameters Jelly { get; init; } = new();
}
