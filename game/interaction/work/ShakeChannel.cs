namespace GameModules.InteractableSystem;

/// <summary>One way to shake, again and again.</summary>
public sealed record ShakeChannel(Vector3 Strength)
{
    public float Duration { get; init; } = 0.5f;
    public int Vibrato { get; init; } = 10;
    public float Randomness { get; init; } = 90;
}
