namespace GameCore.Gameplay.Breeding;

/// <summary>A small picture of every horse, as it looks when it is grown. Pictures last as long as the game runs.</summary>
public interface IHorseIconService
{
    /// <summary>Takes the pictures of the whole stable, and from now on of every horse that joins it.</summary>
    void Initialize();

    /// <summary>A plain head for a horse that has no picture.</summary>
    Sprite? GetHorseIcon(string? horseID);

    /// <summary>For a horse that is not in the stable. The picture is taken when its name is first asked for.</summary>
    Sprite? GetHorseIcon(string name, HorseStyleData look);
}
