namespace Engine;

/// <summary>What makes the picture finer and can be done without, each under a name and all together.</summary>
public sealed class ViewEffects
{
    public bool AreOn { get; set; } = true;

    public Effect Haze { get; } = new("Haze");
    public Effect Outlines { get; } = new("Outlines");

    public Effect[] All => [Haze, Outlines];

    internal bool Shows(Effect effect) => AreOn && effect.IsOn;

    public sealed class Effect(string name)
    {
        public string Name => name;
        public bool IsOn { get; set; } = true;
    }
}
