namespace GameCore.Gameplay.AI;

/// <summary>Where some horse of the player lives.</summary>
public interface IHorseHome
{
    /// <summary>Takes over a horse that is on its way there, if it is the one that lives here.</summary>
    bool Receive(HorseSaveData horse, LooseHorse view);
}
