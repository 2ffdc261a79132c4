namespace GameModules.LevelUpService;

/// <summary>The player's level, which grows with stars.</summary>
public interface IPlayerLevelService
{
    /// <summary>With the new level, whether it rose or fell.</summary>
    event Action<int> OnLevelUp;

    /// <summary>Stars are still flying, or the reward for a new level waits to be taken.</summary>
    bool IsCelebrating { get; }

    void Initialize();

    /// <summary>Stars that are earned but still on their way to the display.</summary>
    void AddStarsToBuffer(int amount);

    /// <summary>Counts stars. As many leave the buffer.</summary>
    void AddStars(int amount);

    /// <summary>The icon of one star has landed. It counts, unless the start of a scene has counted the whole buffer meanwhile.</summary>
    void LandStar();

    /// <summary>The reward for the level has been handed over, in this frame. Until then every scene announces the level anew.</summary>
    void MarkRewarded();

    void SetLevel(int level);

    int GetLevel();

    int GetStars();

    int GetStarsToNextLevel();

    /// <summary>From 0 to 1 within the level.</summary>
    float GetProgress();
}
