namespace Engine;

/// <summary>Sounds that are made louder and quieter together. What lies below another group follows that one, too.</summary>
/// <param name="gain">Decibels that come on top of its level, whatever that is set to.</param>
public sealed class SoundGroup(string name, string parameter, SoundGroup? parent = null, float gain = 0)
{
    private const float Silence = -80;

    public string Name => name;

    /// <summary>The name under which its level is set.</summary>
    public string Parameter => parameter;

    /// <summary>0 changes nothing, -80 and less is silence.</summary>
    public float Decibels { get; set; }

    /// <summary>It grows quieter while a sound plays that leads.</summary>
    public bool StepsBack { get; init; }

    /// <summary>By so many decibels right now.</summary>
    internal float Back { get; set; }

    internal float Volume => (Decibels <= Silence ? 0 : MathF.Pow(10, (Decibels + gain - Back) / 20)) * (parent?.Volume ?? 1);
}
