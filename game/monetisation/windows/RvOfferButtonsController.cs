/*
 * Each set of buttons is built from templates, wired to the payment events, and cleared on the
 * next setup or when the component is disabled. A button that is still paying outlives its set in
 * `_payer`, hidden, so its reward still reaches RewardClicked. Blocks carry a source, either this
 * controller or the paying button, and are lifted by naming that same source.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Makes the reward buttons of a window anew for each show.</summary>
public sealed class RvOfferButtonsController : Component
{
    private readonly List<RewardButtonUI> _buttons = [];
    private RewardButtonUI? _payer; // belongs to an earlier show, and is kept out of sight until its answer has come

    /// <summary>The buttons hang below it and come with it.</summary>
    public required Mediator ButtonParent { get; init; }

    public PopupButtonsConfig Templates { get; set; } = new([], []);

    /// <summary>A press waits for a video or the store.</summary>
    public bool IsPaying => _payer is { IsPaying: true } || _buttons.Exists(static button => button.IsPaying);

    /// <summary>A press has been paid for.</summary>
    public event Action<ButtonType>? RewardClicked;

    public IReadOnlyList<RewardButtonUI> SetupButtons(bool useFree, bool rewardButtonActive, string placementName) =>
        SetupButtons(useFree ? Templates.FreeButtonPrefabs : Templates.PaidButtonPrefabs, rewardButtonActive, placementName);

    /// <summary>
    /// The scale still comes from Templates, even when the caller brings its own list. The result
    /// is the live list, which the next DestroyButtons empties.
    /// </summary>
    public IReadOnlyList<RewardButtonUI> SetupButtons(IReadOnlyList<Template> templates, bool rewardButtonActive, string placementName)
    {
        DestroyButtons();
        foreach (var template in templates) _buttons.Add(Create(template, placementName));
        SetInteractable(rewardButtonActive);
        if (_payer is { } payer) BlockAll(payer);
        return _buttons;
    }

    public void SetInteractable(bool isInteractable)
    {
        if (isInteractable) FreeAll(this);
        else BlockAll(this);
    }

    public void DestroyButtons()
    {
        ButtonParent.Clear();
        foreach (var button in _buttons)
        {
            button.Object.Active = false;
            // Destroying a paying button here would cut off its answer, so that is left to
            // EndPayment.
            if (button.IsPaying) _payer = button;
            else button.Object.Destroy();
        }
        _buttons.Clear();
    }

    protected override void OnDisabled() => DestroyButtons();

    private RewardButtonUI Create(Template template, string placementName)
    {
        var copy = template.Build(ButtonParent.Object);
        var button = copy.Get<RewardButtonUI>();
        var bounce = copy.Add(new BounceNarrativeTween { MaxScale = new(Templates.ButtonScaleMultiplier) });
        bounce.OnShow = () => button.ClickLogic?.OnShowComplete();
        copy.Enter(Object.Container);
        ButtonParent.Add(new(bounce, 0));
        button.PlacementName = placementName;
        button.OnPaymentStarted += () => BlockAll(button, except: button);
        button.OnRewardClicked += type => RewardClicked?.Invoke(type);
        button.OnPaymentEnded += () => EndPayment(button);
        // Comes after the name and the handlers are set, so that anything raised from here on
        // finds its listeners.
        button.Initialize();
        return button;
    }

    /// <summary>
    /// Say A is paying when the window hides: A becomes `_payer`, and the next show makes B and C,
    /// blocked with A as source. When A ends, B and C are freed and A is destroyed. A button of the
    /// current set is only unblocked.
    /// </summary>
    private void EndPayment(RewardButtonUI button)
    {
        FreeAll(button);
        if (button != _payer) return;
        _payer = null;
        button.Object.Destroy();
    }

    private void BlockAll(object source, RewardButtonUI? except = null)
    {
        foreach (var button in _buttons)
            if (button != except) button.AddInteractableBlock(source);
    }

    private void FreeAll(object source)
    {
        foreach (var button in _buttons) button.RemoveInteractableBlock(source);
    }
}
