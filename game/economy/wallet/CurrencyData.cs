namespace GameModules.GameResources;

/// <summary>How a currency looks, on the screen and in the world.</summary>
public sealed class CurrencyData
{
    public required CurrencyType CurrencyType { get; init; }

    /// <summary>On panels, buttons and prices, and flown into the panel.</summary>
    public Sprite? Icon { get; init; }

    /// <summary>For the sparks of its panel. Without one of its own they show the usual icon.</summary>
    public Sprite? ParticleIcon { get => field ?? Icon; init; }

    /// <summary>The piece that lies and flies in the world.</summary>
    public Template? ResourceItem { get; init; }

    /// <summary>The burst that carries an income.</summary>
    public Template? ResourceParticle { get; init; }

    /// <summary>The burst of an income that a rewarded video has earned.</summary>
    public Template? RvResourceParticle { get; init; }

    /// <summary>Heard when some of it is picked up, and when its icon lands.</summary>
    public AudioData? ReceivedAudioData { get; init; }

    public override string ToString() => CurrencyType.ToString();
}
