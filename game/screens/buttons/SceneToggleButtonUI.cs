namespace GameCore.UI;

/// <summary>Leads from one scene to the other and back.</summary>
public sealed class SceneToggleButtonUI : ActionButtonUI, IDisposable
{
    private ILevelsService _levelsService = null!;
    private ISaveService _saveService = null!;
    private bool _isA, _subscribed;

    public SceneToggleData SceneA { get; init; }
    public SceneToggleData SceneB { get; init; }
    public bool StartWithA { get; init; } = true;

    /// <summary>Where else one may have come to scene B from, and the sign that leads back there.</summary>
    public SceneToggleData OtherHome { get; init; }

    /// <summary>The place that has to be built before the way is open.</summary>
    public string ConnectedPlaceID { get; init; } = "";

    public ButtonStateView StateView { get; init; } = new();

    private bool HasOtherHome => OtherHome.SceneName != null && OtherHome.SceneName == _levelsService.CameFrom;

    public override void Initialize()
    {
        var scene = _levelsService.ActiveScene;
        _isA = scene == SceneA.SceneName || scene != SceneB.SceneName && StartWithA;
        StateView.Set(_saveService.Load<PlaceBuilder.SaveData>(ConnectedPlaceID).IsPlaced);
        ApplyLook();
        if (_subscribed) return;
        _subscribed = true;
        _levelsService.SceneChanged += OnSceneChanged;
    }

    public void Toggle()
    {
        var goal = _isA ? SceneB : HasOtherHome ? OtherHome : SceneA;
        _isA = !_isA;
        AddInteractableBlock(this); // until the scene and the button with it are gone
        _levelsService.LoadScene(goal.SceneName);
        ApplyLook();
    }

    public void Dispose()
    {
        if (_subscribed) _levelsService.SceneChanged -= OnSceneChanged;
        _subscribed = false;
    }

    protected override bool Act()
    {
        Toggle();
        return true;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Dispose();
    }

    [Inject]
    private void Construct(ILevelsService levelsService, ISaveService saveService)
    {
        _levelsService = levelsService;
        _saveService = saveService;
    }

    private void OnSceneChanged(string scene)
    {
        _isA = scene == SceneA.SceneName || scene != SceneB.SceneName && _isA;
        ApplyLook();
    }

    private void ApplyLook()
    {
        SceneA.LinkedObject?.Active = _isA;
        SceneB.LinkedObject?.Active = !_isA && !HasOtherHome;
        OtherHome.LinkedObject?.Active = !_isA && HasOtherHome;
    }
}
