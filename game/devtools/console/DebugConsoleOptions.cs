/*
 * Defines the console rows for time, scenes, speed, currency and level. The attribute on each
 * member gives its category, number and name. Settable properties only hold what was typed until a
 * method row applies it, while the read-only ones ask the game anew each time. The speed rows need
 * a rider from SetPlayer, and the speed change is summed in Cheats so that ApplySpeedDelta can
 * give it to the next rider.
 */
using System.Globalization;

namespace Kestrum.DeveloperUtilities;

/// <summary>What testers can change in a running game.</summary>
public sealed class DebugConsoleOptions(
    World world, ILevelsService levels, IGameResourcesService wallet, IPlayerLevelService playerLevel, Cheats cheats, Host? host = null)
{
    private const string General = "General", Currency = "Currency", LevelPage = "Level";

    private IPlayer? _player;

    /// <summary>
    /// Asked anew at each use, since the player may be gone; every speed row then has to do without
    /// a rider.
    /// </summary>
    private IPlayerMoveController? Rider => _player.IsAlive() ? _player.MoveController : null;

    [Option(General, 1, "Time Scale", Min = 0, Max = 7)] public int TimeScale { get; set; } = 1;

    /// <summary>
    /// The clock keeps its old scale until this is pressed.
    /// </summary>
    [Option(General, 2, "Apply")]
    public void ApplyTimeScale() => world.Clock.Scale = TimeScale;

    [Option(General, 3, "Scene")] public LevelEnum Scene { get; set; }

    /// <summary>Where no player goes, the game begins anew.</summary>
    [Option(General, 4, "Load")]
    public void LoadScene()
    {
        // These two values do not go to the level service; without a host nothing happens. Any
        // other value is loaded by its enum name.
        if (Scene is LevelEnum.Boot or LevelEnum.RestartScene) host?.Restart();
        else levels.LoadScene(Scene.ToString());
    }

    /// <summary>
    /// Two decimals with a point in every language, such as 5.50, or a dash without a living
    /// player.
    /// </summary>
    [Option(General, 9, "Player Speed")] public string PlayerSpeed => Rider?.MoveSpeed.ToString("F2", CultureInfo.InvariantCulture) ?? "-";

    [Option(General, 10, "Speed Step")] public float SpeedStep { get; set; } = 1;

    [Option(General, 11, "+ Speed")]
    public void AddPlayerSpeed() => ChangeSpeed(SpeedStep);

    [Option(General, 12, "- Speed")]
    public void MinusPlayerSpeed() => ChangeSpeed(-SpeedStep);

    [Option(Currency, 1, "Currency Type:")] public CurrencyType CurrencyType { get; set; } = CurrencyType.Money;
    [Option(Currency, 2, "Currency Amount:")] public int CurrencyAmount { get; set; } = 100;
    [Option(Currency, 3, "E:", Min = 0, Max = 1000)] public int CurrencyE { get; set; }

    [Option(Currency, 4, "Apply")]
    public void ApplyCurrency()
    {
        // Negative amounts are ignored, while zero is passed on.
        if (CurrencyAmount >= 0) wallet.AddResource(new(Chosen, new PlaceValueNumberInt(CurrencyAmount, CurrencyE)));
    }

    /// <summary>
    /// Reading Chosen also changes the row above from None to Money, here as in the other currency
    /// buttons.
    /// </summary>
    [Option(Currency, 5, "Zero")]
    public void SetZeroCurrencyValue() => wallet.SetResource(new(Chosen, 0));

    [Option(Currency, 6, "Max")]
    public void SetMaxCurrencyValue() => wallet.SetResource(new(Chosen, 999_000_000));

    [Option(LevelPage, 1, "Current Level")] public int CurrentLevel => playerLevel.GetLevel();
    [Option(LevelPage, 2, "Current Stars")] public int CurrentStars => playerLevel.GetStars();
    [Option(LevelPage, 3, "Stars to the next level")] public int NeedStars => playerLevel.GetStarsToNextLevel();
    [Option(LevelPage, 4, "Stars")] public int Stars { get; set; } = 1;
    [Option(LevelPage, 5, "Level")] public int Level { get; set; } = 1;

    [Option(LevelPage, 6, "Add Stars")]
    public void AddStars()
    {
        if (Stars > 0) playerLevel.AddStars(Stars);
    }

    [Option(LevelPage, 7, "Apply Level")]
    public void ApplyLevel()
    {
        // Zero, negative numbers and the level already reached are ignored: at level 3, applying 3
        // does nothing.
        if (Level > 0 && Level != playerLevel.GetLevel()) playerLevel.SetLevel(Level);
    }

    /// <summary>No currency is taken for money, and shown so from then on.</summary>
    private CurrencyType Chosen => CurrencyType = CurrencyType == CurrencyType.None ? CurrencyType.Money : CurrencyType;

    /// <summary>The rider of the scene that has just begun.</summary>
    public void SetPlayer(IPlayer player) => _player = player;

    /// <summary>A new rider starts as fast as the last one was made.</summary>
    public void ApplySpeedDelta()
    {
        // Call it after SetPlayer, and once for each rider, because it adds the whole sum: with a
        // sum of 3, a second call would make the rider 6 faster.
        if (cheats.SpeedDelta != 0) _player?.MoveController.AddSpeed(cheats.SpeedDelta);
    }

    private void ChangeSpeed(float by)
    {
        // Without a rider the sum stays untouched too, so it holds only changes that a rider
        // really received. Three presses of "+ Speed" with a step of 1 make it 3.
        if (Rider is not { } rider) return;
        cheats.SpeedDelta += by;
        rider.AddSpeed(by);
    }
}
