/*
 * Shows one of several reward buttons and passes on their paid presses as a single event.
 * Initialize must run first: it checks the list, hides the buttons and subscribes to them. Enable
 * then picks one by its type, and may be called again to change the choice.
 */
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
        if (Buttons.Count == 0) throw Wrong("has no buttons");
        // Two Gem buttons give the pair (Gem, 2) and throw; without a duplicate the default pair
        // has Value 0, which the pattern rejects.
        if (Buttons.CountBy(static button => button.Type).FirstOrDefault(static kind => kind.Value > 1) is { Value: > 1 } twice)
            throw Wrong($"has duplicated button type: {twice.Key}");
        // Set only after both checks, so that after a failed call Enable still refuses.
        _isInitialized = true;
        foreach (var button in Buttons)
        {
            button.Object.Active = false;
            button.Initialize();
            button.OnRewardClicked += Tell;
        }
    }

    public void Enable(ButtonType type)
    {
        if (!_isInitialized) throw Wrong("is not initialized");
        var chosen = Buttons.FirstOrDefault(button => button.Type == type) ?? throw Wrong($"has no button for type: {type}");
        foreach (var button in Buttons) button.Object.Active = button == chosen;
        // Refreshes the look even when the chosen button was active already.
        chosen.ClickLogic?.OnShow();
    }

    protected override void OnDestroyed()
    {
        foreach (var button in Buttons) button.OnRewardClicked -= Tell;
    }

    private static InvalidOperationException Wrong(string what) => new($"{nameof(RewardButtonsSwitcher)} {what}.");

    private void Tell(ButtonType type) => OnRewardClicked?.Invoke(type);
}
