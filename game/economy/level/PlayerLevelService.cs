/*
 * Keeps the player's stars and derives the level from them through LevelUpData. Earned stars wait
 * in a saved buffer and join the total as they land, or all together in Initialize and whenever a
 * level has fully loaded. Changes to the total end in Settle, which updates level and rewards,
 * saves, and then announces. Initialize has to run first, because the methods that change the data
 * throw before it.
 */
namespace GameModules.LevelUpService;

internal sealed class PlayerLevelService(
    SceneLoader sceneLoader, ISaveService saveService, ISaveConfiguration saveConfiguration, IMessagingClient messagingClient, LevelUpData levelUpData)
    : IPlayerLevelService, IDisposable
{
    private PlayerLevelSaveData? _saveData;

    private PlayerLevelSaveData Data => _saveData ?? throw new InvalidOperationException("The player's level has not been loaded yet.");

    /// <summary>
    /// Joins two saved fields into one count: the flag stands for the newest level, the number for
    /// those below it. Three rewards due are stored as true and 2.
    /// </summary>
    private int RewardsDue
    {
        get => Data.IsRewardDue ? 1 + Math.Clamp(Data.EarlierRewardsDue, 0, Math.Max(Data.Level, 0)) : 0;
        set
        {
            Data.IsRewardDue = value > 0;
            Data.EarlierRewardsDue = Math.Max(value - 1, 0);
        }
    }

    public event Action<int>? OnLevelUp;

    public bool IsCelebrating => _saveData is { BufferStars: > 0 } or { IsRewardDue: true };

    public bool IsRising => _saveData is { IsRewardDue: true } || _saveData is { BufferStars: > 0 and var flying } && flying >= GetStarsToNextLevel();

    public void Initialize()
    {
        _saveData = saveService.Load<PlayerLevelSaveData>(saveConfiguration.SaveConfig.PlayerLevelSavePath);
        CountBuffer();
        sceneLoader.OnFullLevelLoaded += EnterScene;
    }

    public void AddStarsToBuffer(int amount)
    {
        Data.BufferStars += amount;
        Save();
        messagingClient.Publish(new PlayerLevelUpdateBufferMessage(amount));
    }

    public void AddStars(int amount)
    {
        Data.Stars += amount;
        Data.BufferStars = Math.Max(0, Data.BufferStars - amount);
        Settle();
    }

    public void LandStar()
    {
        // CountBuffer may already have counted this star while its icon was flying; without the
        // check it would count twice.
        if (Data.BufferStars > 0) AddStars(1);
    }

    /// <summary>
    /// Rewards due belong to the topmost levels, so those above the asked level are taken off. At
    /// level 7 with 3 due (5, 6 and 7), level 6 gives 3 - 1 = 2.
    /// </summary>
    public int GetRewardsDue(int level) => Math.Max(RewardsDue - Math.Max(Data.Level - level, 0), 0);

    public void MarkRewarded(int level)
    {
        // In the same example, marking level 6 takes off 2 and leaves 1 due for level 7.
        RewardsDue -= GetRewardsDue(level);
        Save();
    }

    public void SetLevel(int level)
    {
        var stars = 0;
        if (level > 1)
        {
            // A level begins at the MaxStars of the one before it, so without that row nothing is
            // changed.
            if (levelUpData.GetDataByLevelOrDefault(level - 1) is not { } before) return;
            stars = before.MaxStars;
        }
        Data.Stars = stars;
        Data.BufferStars = 0;
        Settle();
    }

    public int GetLevel() => _saveData?.Level ?? 0;

    public int GetStars() => _saveData?.Stars ?? 0;

    public int GetStarsToNextLevel() => Math.Max(0, levelUpData.GetDataByStars(GetStars()).MaxStars - GetStars());

    public float GetProgress() => _saveData == null ? 0 : GetProgress(_saveData.Stars);

    public float GetProgress(int stars)
    {
        var row = levelUpData.GetDataByStars(stars);
        var start = levelUpData.GetDataByLevelOrDefault(row.Level - 1)?.MaxStars ?? 0;
        // A row without width would divide by zero. In a row from 10 to 30, 15 stars give 5 / 20 =
        // 0.25.
        return start == row.MaxStars ? 0 : Math.Clamp((stars - start) / (float)(row.MaxStars - start), 0, 1);
    }

    public void Dispose() => sceneLoader.OnFullLevelLoaded -= EnterScene;

    private void EnterScene()
    {
        var before = Data.Level;
        CountBuffer();
        // If counting the buffer changed the level, Settle has announced it already; only an
        // unchanged level with a reward still due is announced again.
        if (Data.IsRewardDue && Data.Level == before) messagingClient.Publish(new PlayerLevelUpMessage(new(Data.Level, Data.Stars, GetProgress())));
    }

    /// <summary>Stars whose icons never landed are counted at the next start or in the next scene.</summary>
    private void CountBuffer()
    {
        Data.Stars += Data.BufferStars;
        Data.BufferStars = 0;
        Settle();
    }

    private void Settle()
    {
        var level = levelUpData.GetDataByStars(Data.Stars).Level;
        var hasChanged = level != Data.Level;
        // Each level gained adds a reward: from 4 to 6 with 1 due makes 3. This has to run before
        // Data.Level is set, as the difference needs the old level.
        if (hasChanged) RewardsDue = Math.Max(RewardsDue + level - Data.Level, 1);
        Data.Level = level;
        Save();
        var args = new PlayerLevelMessageArgs(level, Data.Stars, GetProgress());
        if (hasChanged)
        {
            OnLevelUp?.Invoke(level);
            messagingClient.Publish(new PlayerLevelUpMessage(args));
        }
        else messagingClient.Publish(new PlayerLevelUpdateMessage(args));
    }

    private void Save() => saveService.Save(saveConfiguration.SaveConfig.PlayerLevelSavePath, Data);
}
