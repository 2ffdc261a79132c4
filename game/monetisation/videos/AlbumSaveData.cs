namespace GameCore.Gameplay.Advertisement;

/// <summary>How far the album has been looked through, so that each page is a new one.</summary>
[StoredAs("GameCore.Gameplay.Advertisement.AlbumSaveData")]
public sealed class AlbumSaveData : RootSaveData
{
    public const string Key = "album";

    public int TurnedPages;
}
