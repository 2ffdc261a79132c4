namespace GameModules.InteractableSystem;

public sealed record JellyParameters
{
    public bool Enabled { get; init; }

    /// <summary>How much it stretches up; it gets as much thinner.</summary>
    public float YFactor { get; init; } = 1.15f;

    public float Duration { get; init; } = 0.6f;
    public Easing Ease { get; init; } = Engine.Ease.InOutSine;

    /// <summary>The frequency counts instead of the duration.</summary>
    public bool UseFrequency { get; init; }

    public float FrequencyHz { get; init; } = 1;
}
