namespace GameModules.LevelUpService;

/// <summary>The player's level, which grows with stars.</summary>
public interface IPlayerLevelService
{
    /// <summary>With the new level, whether it rose or fell.</summary>
    event Action<int> OnLevelUp;

    /// <summary>Stars are still flying, or the reward for a new level waits to be taken.</summary>
    bool IsCelebrating { get; }

    /// <summary>Those that fly are enough for a new level, or its reward waits to be taken. Either way a card covers the picture soon.</summary>
    bool IsRising { get; }

    void Initialize();

    /// <summary>Stars that are earned but still on their way to the display.</summary>
    void AddStarsToBuffer(int amount);

    /// <summary>Counts stars. As many leave the buffer.</summary>
    void AddStars(int amount);

    /// <summary>The icon of one star has landed. It counts, unless the start of a scene has counted the whole buffer meanwhile.</summary>
    void LandStar();

    /// <summary>How many of the levels up to this one have not had their reward.</summary>
    int GetRewardsDue(int level);

    /// <summary>The rewards up to this level have been handed over, in this frame. Until then every scene announces the level anew.</summary>
    void MarkRewarded(int level);

    void SetLevel(int level);

    int GetLevel();

    int GetStars();

    int GetStarsToNextLevel();

    /// <summary>From 0 to 1 within the level.</summary>
    float GetProgress();
}
