namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A piece of a look, which stored looks know by its id.</summary>
public interface IHorseAsset
{
    string AssetID { get; }
}
