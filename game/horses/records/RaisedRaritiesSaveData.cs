namespace GameCore.Gameplay.Breeding;

/// <summary>What foals of this ranch have grown up to be, whatever has become of them since.</summary>
[StoredAs("GameCore.Gameplay.Breeding.RaisedRaritiesSaveData")]
internal sealed class RaisedRaritiesSaveData : RootSaveData
{
    public List<Rarity> Rarities = [];
}
