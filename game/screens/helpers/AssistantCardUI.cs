namespace GameCore.UI;

/// <summary>One helper to choose, with the buttons that hire him.</summary>
public sealed class AssistantCardUI : ListLayoutElement
{
    private readonly List<RewardButtonUI> _rewardButtons = [];
    private IPoolService _poolService = null!;
    private bool _isActive;
    private ButtonType? _pressed; // while its press is being shown

    public string PlacementName { get; init; } = "AssistantSelectionUI";
    public required IReadOnlyList<Template> RewardButtonTemplates { get; init; }
    public required SceneObject ButtonsContainer { get; init; }

    /// <summary>All that is seen of it.</summary>
    public required SceneObject Sheet { get; init; }

    public required Text DescriptionText { get; init; }
    public required Image IconImage { get; init; }

    /// <summary>What follows the press.</summary>
    public required CurveTweensMediator TweensMediator { get; init; }

    public required CurveScaleTween ScaleClickedAnimation { get; init; }

    /// <summary>A button has been paid for. Its press is still to be shown.</summary>
    public event Action? OnPressed;

    /// <summary>The press has been shown.</summary>
    public event Action<ButtonType>? OnButtonClicked;

    public void Initialize()
    {
        CreateButtons();
        Subscribe();
        Activate();
    }

    public void CreateButtons()
    {
        _rewardButtons.Clear();
        foreach (var template in RewardButtonTemplates)
        {
            var button = _poolService.Spawn<RewardButtonUI>(template, ButtonsContainer);
            button.PlacementName = PlacementName;
            button.Initialize();
            _rewardButtons.Add(button);
        }
    }

    public void Subscribe()
    {
        foreach (var button in _rewardButtons) button.OnRewardClicked += Press;
    }

    public void Setup(AssistantData data)
    {
        DescriptionText.Value = data.Description;
        IconImage.Sprite = data.Icon?.Invoke();
        TweensMediator.StopAll();
        Activate();
    }

    public void Activate()
    {
        _isActive = true;
        foreach (var button in _rewardButtons) button.RemoveInteractableBlock(this);
    }

    /// <summary>Its buttons stop answering too, so that no film is watched for nothing.</summary>
    public void Deactivate()
    {
        _isActive = false;
        foreach (var button in _rewardButtons) button.AddInteractableBlock(this);
    }

    protected override void OnEnabled()
    {
        Object.LocalScale = Vector3.One;
        EndPress(); // another screen may have covered it in the middle
    }

    protected override void OnDestroyed()
    {
        foreach (var button in _rewardButtons) button.OnRewardClicked -= Press;
    }

    private void Press(ButtonType type)
    {
        if (!_isActive) return;
        Deactivate();
        _pressed = type;
        OnPressed?.Invoke();
        ScaleClickedAnimation.PlayAnimation(EndPress);
    }

    private void EndPress()
    {
        if (_pressed is not { } type) return;
        _pressed = null;
        TweensMediator.PlayAll();
        OnButtonClicked?.Invoke(type);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
