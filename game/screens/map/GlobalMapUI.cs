namespace GameCore.UI.GlobalMap;

public sealed class GlobalMapUI : UIRootElementMono, IGlobalMapUI
{
    private ILevelsService _levelsService = null!;
    private IMessagingClient _messagingClient = null!;
    private GlobalMapLocationButtonUI? _selectedButton;
    private Tween _goButtonTween;

    public GlobalMapUIAnimationPreset AnimationPreset { get; init; } = new();
    public required SimpleButtonUI GoButton { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }
    public Scroll? ScrollRect { get; init; }
    public required GlobalMapLocationButtonUI[] LocationButtons { get; init; }

    public event Action? OnGoButtonClicked, OnGoalChosen;

    public SceneObject GoButtonTutorialTarget => GoButton.Object;

    public override IProgressOperation Initialize()
    {
        HideGoButtonAtOnce();
        _messagingClient.Subscribe<ShowGlobalMapUIMessage>(Open, SubscriptionType.Disposable);
        GoButton.OnClicked += Travel;
        CloseButton.OnClicked += Close;
        foreach (var button in LocationButtons) button.OnLocationClicked += Select;
        return base.Initialize();
    }

    public GlobalMapLocationButtonUI GetLocationButton(LevelEnum level) =>
        Array.Find(LocationButtons, button => button.Level == level) ?? throw new InvalidOperationException($"The map has no place for {level}.");

    public void FocusLocationForTutorial(GlobalMapLocationButtonUI button)
    {
        if (ScrollRect is not { } scroll) return;
        scroll.Object.Rectangle.Rebuild();
        var window = scroll.Object.Rectangle;
        scroll.At += window.FromWindow(button.Object.Rectangle.OnWindow.Middle) * new Vector2(1, -1);
    }

    public void HideGoButton() => ShrinkGoButton(HideGoButtonAtOnce);

    protected override void OnEndShow()
    {
        base.OnEndShow();
        GoButton.RemoveInteractableBlock(this);
    }

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        foreach (var button in LocationButtons) button.Refresh(_levelsService.ActiveScene);
        if (ScrollRect is not { } scroll) return;
        scroll.Object.Rectangle.Rebuild();
        scroll.Share = new(0.5f);
        if (Array.Find(LocationButtons, button => button.SceneName == _levelsService.ActiveScene) is { } here) scroll.Show(here.Object.Rectangle);
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        HideGoButtonAtOnce();
        _selectedButton?.Deselect();
        _selectedButton = null;
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<ShowGlobalMapUIMessage>(Open);

    [Inject]
    private void Construct(ILevelsService levelsService, IMessagingClient messagingClient)
    {
        _levelsService = levelsService;
        _messagingClient = messagingClient;
    }

    private void Open(ShowGlobalMapUIMessage message) => Show();

    private void Close() => Hide();

    private void Travel()
    {
        if (_selectedButton == null) return;
        GoButton.AddInteractableBlock(this); // one journey at a time
        OnGoButtonClicked?.Invoke();
        _levelsService.LoadScene(_selectedButton.SceneName);
    }

    private void Select(GlobalMapLocationButtonUI button)
    {
        var isHere = button.SceneName == _levelsService.ActiveScene;
        if (isHere) button.HopHere();
        if (button == _selectedButton) return;
        _selectedButton?.Deselect();
        _selectedButton = button;
        button.Select();
        if (isHere)
        {
            HideGoButton();
            return;
        }
        ShowGoButton();
        OnGoalChosen?.Invoke();
    }

    private void ShowGoButton()
    {
        if (GoButton.Object.Active) ShrinkGoButton(GrowAtAnchor);
        else GrowAtAnchor();
    }

    private void ShrinkGoButton(Action then)
    {
        _goButtonTween.Stop();
        _goButtonTween = GoButton.Object.ScaleTo(0, AnimationPreset.GoButtonHideDuration).With(AnimationPreset.GoButtonHideEase).InRealTime().OnComplete(then);
    }

    private void GrowAtAnchor()
    {
        var go = GoButton.Object;
        go.Active = true;
        go.Position = _selectedButton!.GoButtonAnchor.Object.Position;
        _goButtonTween = go.ScaleTo(1, AnimationPreset.GoButtonShowDuration).With(AnimationPreset.GoButtonShowEase).InRealTime();
    }

    private void HideGoButtonAtOnce()
    {
        _goButtonTween.Stop();
        GoButton.Object.LocalScale = Vector3.Zero;
        GoButton.Object.Active = false;
    }
}
