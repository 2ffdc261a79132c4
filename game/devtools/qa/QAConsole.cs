/*
 * Shows a tester the scene's name, its number and the build version, and hides the game's
 * interface at the press of a button. Hideable components register here, and ToggleMenuUI flips
 * _showUI together with all that are registered. A newly loaded current scene sets the switch back
 * to shown. The texts are filled in when the panel opens, or when such a scene loads while it is
 * open.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Tells a tester where the game is, and takes the interface away for a clean picture.</summary>
internal sealed class QAConsole : BaseDeveloperTool
{
    private const string HideUI = "Hide UI", ShowUI = "Show UI";

    private readonly List<IQAHideableContent> _hideableContents = [];
    private readonly SceneObject _levelName = Line("QASceneName"), _levelNumber = Line("QASceneNumber"), _buildVersion = Line("QABuildVersion");
    private readonly SceneObject _toggleMenuUI;
    /// <summary>
    /// ToggleContent flips and is not told which state to take, so this agrees with the contents
    /// only if they were visible when it was true.
    /// </summary>
    private bool _showUI = true;

    /// <summary>Levels are not loaded, won or lost in this game, so those three buttons rest.</summary>
    private QAConsole()
    {
        _toggleMenuUI = PlainLook.Button("QAToggleUI", HideUI, ToggleMenuUI);
        var loading = Row(10, PlainLook.Input("QALevel", new TextField()), PlainLook.Button("QALoad", "Load level"));
        var coins = Row(10, PlainLook.Button("QAAddCoins", "Add coins", AddCoins), PlainLook.Button("QAClearCoins", "Clear coins", ClearCoins));
        var endings = Row(10, PlainLook.Button("QAWin", "Win"), PlainLook.Button("QALose", "Lose"));
        Content = Column(10, _levelName, _levelNumber, _buildVersion, _toggleMenuUI, loading.Wide(), coins.Wide(), endings.Wide())
            .Aligned(0)
            .Size(520, Rectangle.Fit)
            .At(1, 0.5f, -820);
    }

    public static Template Template { get; } = TemplateOf("QA", "QA console", place: 0, () => new QAConsole());

    /// <summary>That of the scene in play.</summary>
    public SceneCheatsHelper? SceneCheatsHelper { get; private set; }

    public void RegisterContent(IQAHideableContent content) => _hideableContents.Add(content);

    public void UnregisterContent(IQAHideableContent content) => _hideableContents.Remove(content);

    /// <summary>
    /// Called by each scene's helper as it starts; the latest call wins.
    /// </summary>
    public void SetSceneCheatHelper(SceneCheatsHelper helper) => SceneCheatsHelper = helper;

    public override void TogglePanel()
    {
        base.TogglePanel();
        if (IsOpened) ShowInformation();
    }

    public void ToggleMenuUI()
    {
        _showUI = !_showUI;
        // The button names what the next press does: "Hide UI" while the interface is shown.
        _toggleMenuUI.Get<Text>().Value = _showUI ? HideUI : ShowUI;
        // A content must not register or unregister from within its toggle, since changing the
        // list during this loop throws.
        foreach (var content in _hideableContents) content.ToggleContent();
    }

    /// <summary>
    /// Taken back in OnDestroyed; otherwise the event would keep a destroyed console alive and go
    /// on calling it.
    /// </summary>
    protected override void InitInternal() => World.Scenes.Loaded += OnSceneLoaded;

    protected override void OnDestroyed() => World.Scenes.Loaded -= OnSceneLoaded;

    private static SceneObject Line(string name) => Label("", PlainLook.Text).Named(name);

    /// <summary>Its parts are all there to be seen, and the switch has to agree with them.</summary>
    private void OnSceneLoaded(Scene scene)
    {
        // A scene loaded beside the one in play changes neither the switch nor the texts.
        if (scene != World.Scenes.Current) return;
        if (!_showUI) ToggleMenuUI();
        if (IsOpened) ShowInformation();
    }

    private void ShowInformation()
    {
        // Set before the scene is asked for, so the version shows even when there is none.
        _buildVersion.Get<Text>().Value = $"BUILD VERSION: {FableroRemoteConfig.ApplicationVersion}";
        if (World.Scenes.Current is not { } scene) return;
        _levelName.Get<Text>().Value = $"SCENE NAME: {scene.Name}";
        // The scene's name is looked up among the members of LevelEnum and shown as that member's
        // number. A name that does not parse gives -1, while one made of digits, such as "7",
        // parses as 7.
        _levelNumber.Get<Text>().Value = $"SCENE NUMBER IN BUILD: {(Enum.TryParse<LevelEnum>(scene.Name, out var level) ? (int)level : -1)}";
    }

    private void AddCoins() => World.Log.Error("TEMPORARY NO COINS");

    private void ClearCoins() => World.Log.Error("TEMPORARY CANNOT CLEAR");
}
