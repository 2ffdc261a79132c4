namespace Engine;

/// <summary>Sounds that are made louder and quieter together. What lies below another group follows that one, too.</summary>
public sealed class SoundGroup(string name, string parameter, SoundGroup? parent = null)
{
    private const float Silence = -80;

    public string Name => name;

    /// <summary>The name under which its level is set.</summary>
    public string Parameter => parameter;

    /// <summary>0 changes nothing, -80 and less is silence.</summary>
    public float Decibels { get; set; }

    internal float Volume => (Decibels <= Silence ? 0 : MathF.Pow(10, Decibels / 20)) * (parent?.Volume ?? 1);
}
