namespace GameModules.GameResources;

/// <summary>How a currency looks, on the screen and in the world.</summary>
public sealed class CurrencyData
{
    public required CurrencyType CurrencyType { get; init; }

    /// <summary>The piece that lies and flies in the world.</summary>
    public Template? ResourceItem { get; init; }

    /// <summary>The burst that carries an income.</summary>
    public Template? ResourceParticle { get; init; }

    /// <summary>The burst of an income that a rewarded video has earned.</summary>
    public Template? RvResourceParticle { get; init; }

    public override string ToString() => CurrencyType.ToString();
}
