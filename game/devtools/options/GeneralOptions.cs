/*
 * Offers rows for the time scale, scene loading, the ad-hoc save flag, damage and the rider's
 * speed. What is typed waits in its property until the matching action is pressed. Cheats holds
 * what must carry over to the next scene or game: the constructor applies the damage factor again,
 * and FindPlayer gives the speed change to the rider of each level that loads.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>The speed of the game, its scenes, and what the rider can do.</summary>
internal sealed class GeneralOptions : IDisposable
{
    private const string General = "General";
    /// <summary>
    /// Adding and removing must use the same factor, which is why both read it here.
    /// </summary>
    private const float DamageMultiplier = 10;

    private readonly World _world;
    private readonly ILevelsService _levels;
    private readonly SceneLoader _sceneLoader;
    private readonly ISaveService _saveService;
    private readonly IToolService _tools;
    private readonly Cheats _cheats;
    private readonly IGameFullRestartService _restart;
    /// <summary>
    /// Null until a level has loaded after this object was made, and replaced at each further load.
    /// </summary>
    private IPlayer? _player;

    public GeneralOptions(
        World world,
        ILevelsService levels,
        SceneLoader sceneLoader,
        ISaveService saveService,
        IToolService tools,
        Cheats cheats,
        IGameFullRestartService restart)
    {
        _world = world;
        _levels = levels;
        _sceneLoader = sceneLoader;
        _saveService = saveService;
        _tools = tools;
        _cheats = cheats;
        _restart = restart;
        if (cheats.IsDamageX10Active) tools.AddDamageMultiplier(DamageMultiplier); // this game does not know of it yet
        sceneLoader.OnLevelLoaded += FindPlayer;
    }

    /// <summary>
    /// Goes through IsAlive because the rider found at the last load may be gone by now. Callers
    /// must expect null.
    /// </summary>
    private IPlayerMoveController? Rider => _player.IsAlive() ? _player.MoveController : null;

    [Option(General, 1, "Time Scale", Min = 0, Max = 7)] public int TimeScale { get; set; } = 1;

    /// <summary>
    /// Typing a scale changes nothing until this runs. The row's range keeps it from 0 to 7.
    /// </summary>
    [Option(General, 2, "Apply")]
    public void ApplyTimeScale() => _world.Clock.Scale = TimeScale;

    [Option(General, 3, "Scene")] public LevelEnum Scene { get; set; }

    /// <summary>Where no player goes, the game begins anew.</summary>
    [Option(General, 4, "Load")]
    public void LoadScene()
    {
        if (Scene is LevelEnum.Boot or LevelEnum.RestartScene) _restart.Restart();
        else _levels.LoadScene(Scene.ToString());
    }

    [Option(General, 5, "Skip RV")] public bool SkipRv { get; set; }

    /// <summary>
    /// Writes a whole new record under the key, in place of changing one that was read. The row
    /// itself starts at false and does not show what is stored.
    /// </summary>
    [Option(General, 6, "Apply")]
    public void ApplySkipRv() => _saveService.Save(SkipRvSaveData.SaveKey, new SkipRvSaveData { SkipRv = SkipRv });

    [Option(General, 7, "Damage x10 Status")] public string DamageX10Status => _cheats.IsDamageX10Active ? "ON" : "OFF";

    [Option(General, 8, "Toggle Damage x10")]
    public void ToggleDamageX10()
    {
        // The flag tells whether the factor is in the tools at present, so it decides the call
        // first and is flipped after.
        if (_cheats.IsDamageX10Active) _tools.RemoveDamageMultiplier(DamageMultiplier);
        else _tools.AddDamageMultiplier(DamageMultiplier);
        _cheats.IsDamageX10Active = !_cheats.IsDamageX10Active;
    }

    /// <summary>
    /// Shows "-" while there is no living rider.
    /// </summary>
    [Option(General, 9, "Player Speed")] public string PlayerSpeed => Rider?.MoveSpeed.ToString("F2") ?? "-";

    [Option(General, 10, "Speed Step")] public float SpeedStep { get; set; } = 1;

    [Option(General, 11, "+ Speed")]
    public void AddPlayerSpeed() => ChangeSpeed(SpeedStep);

    [Option(General, 12, "- Speed")]
    public void MinusPlayerSpeed() => ChangeSpeed(-SpeedStep);

    /// <summary>
    /// The loader would otherwise keep this object reachable and go on calling FindPlayer.
    /// </summary>
    public void Dispose() => _sceneLoader.OnLevelLoaded -= FindPlayer;

    /// <summary>Each scene has a rider of its own, who starts as fast as the last one was made.</summary>
    private void FindPlayer()
    {
        _player = _world.Find<IPlayer>();
        // The sum is given in one go: after two presses of + Speed with a step of 1, the next
        // rider gets AddSpeed(2).
        if (_cheats.SpeedDelta != 0) Rider?.AddSpeed(_cheats.SpeedDelta);
    }

    private void ChangeSpeed(float by)
    {
        // Without a rider the sum must not move either, or the next one would get a change that
        // nobody saw happen.
        if (Rider is not { } rider) return;
        _cheats.SpeedDelta += by;
        rider.AddSpeed(by);
    }
}
