namespace GameCore.Gameplay.Tasks;

/// <summary>Where in the country there is what a scene may lack.</summary>
/// <param name="CoinScene">Guests always pay there.</param>
/// <param name="WoodScene">Wood grows there, and a saw stands.</param>
/// <param name="Saws">All of them.</param>
public sealed record Supplies(string CoinScene, string WoodScene, IReadOnlyList<Supplies.Saw> Saws)
{
    /// <summary>A saw and its pile, by the keys of their records.</summary>
    public sealed record Saw(string Scene, string ConverterID, string PileID);
}
