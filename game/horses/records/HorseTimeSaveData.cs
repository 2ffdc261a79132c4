namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseTimeSaveData")]
public class HorseTimeSaveData
{
    /// <summary>In UTC. The zero date stands for a horse that was never paid and earns nothing.</summary>
    public DateTime LastIncomeTime;
}
