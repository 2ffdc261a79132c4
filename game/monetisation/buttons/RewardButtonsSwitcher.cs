namespace GameCore.Gameplay.Advertisement;

/// <summary>Several buttons, of which one is shown.</summary>
public sealed class RewardButtonsSwitcher : Component
{
    private bool _isInitialized;

    /// <summary>One of each kind at most.</summary>
    public required IReadOnlyList<RewardButtonUI> Buttons { get; init; }

    public event Action<ButtonType>? OnRewardClicked;

    public void Initialize()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        if (Buttons.DistinctBy(button => button.Type).Count() < Buttons.Count) throw new InvalidOperationException($"{Object.Path} has two buttons of a kind.");
        foreach (var button in Buttons)
        {
            button.Object.Active = false;
            button.Initialize();
            button.OnRewardClicked += Tell;
        }
    }

    public void Enable(ButtonType type)
    {
        if (!_isInitialized) throw new InvalidOperationException($"{Object.Path} has not been initialised.");
        var chosen = Buttons.FirstOrDefault(button => button.Type == type) ?? throw new InvalidOperationException($"{Object.Path} has no button {type}.");
        foreach (var button in Buttons) button.Object.Active = button == chosen;
        chosen.ClickLogic?.OnShow();
    }

    protected override void OnDestroyed()
    {
        foreach (var button in Buttons) button.OnRewardClicked -= Tell;
    }

    private void Tell(ButtonType type) => OnRewardClicked?.Invoke(type);
}
