namespace GameCore.Gameplay.Tasks;

/// <summary>Where in the country there is what a scene may lack.</summary>
/// <param name="CoinScene">Guests always pay there.</param>
/// <param name="WoodScene">Wood grows there, and a saw stands.</param>
/// <param name="Saws">All of them.</param>
/// <param name="Stands">Where guests pay, once that is built.</param>
public sealed record Supplies(string CoinScene, string WoodScene, IReadOnlyList<Supplies.Saw> Saws, IReadOnlyList<Supplies.Stand> Stands)
{
    /// <summary>A place with the key of its record, and what each guest pays there at first.</summary>
    public sealed record Stand(string Scene, string BuilderID, int Coins);

    /// <summary>A saw and its pile, by the keys of their records.</summary>
    public sealed record Saw(string Scene, string ConverterID, string PileID);
}
