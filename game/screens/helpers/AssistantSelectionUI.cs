/*
 * Queues incoming requests and shows the one at the head on two cards. A press runs Choose at
 * once, which answers that request; when the card has shown its press, Dismiss takes the other
 * card out of the row and hides the screen after a delay. OnEndHide then drops the answered
 * request and presents the next.
 */
using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace GameCore.UI;

/// <summary>Asks which of two helpers is to come. Each request gets one answer; one that comes meanwhile waits for its turn.</summary>
public sealed class AssistantSelectionUI : UIRootElementMono, IAssistantSelectionUI
{
    private const float HideDelay = 0.8f;

    /// <summary>
    /// The request on screen stays at the head until OnEndHide, so a count of 1 right after an
    /// enqueue means that no other is being shown.
    /// </summary>
    private readonly Queue<SelectAssistantMessage> _requests = new();
    private IMessagingClient _messagingClient = null!;
    /// <summary>
    /// Set by Choose and cleared in OnEndHide: the request at the head has its answer but has not
    /// left the queue yet.
    /// </summary>
    private bool _isChosen;

    public required AssistantSelectionUIAnimationPreset AnimationPreset { get; init; }
    public required AssistantCardUI BasicAssistantCard { get; init; }
    public required AssistantCardUI RVAssistantCard { get; init; }
    public required HorizontalListLayoutGroup CardsLayoutGroup { get; init; }

    public override IProgressOperation Initialize()
    {
        // Both cards get their buttons and handlers before the subscription, because a request is
        // presented as soon as it arrives at an empty queue.
        Listen(BasicAssistantCard, AssistantType.Basic, other: RVAssistantCard);
        Listen(RVAssistantCard, AssistantType.RV, other: BasicAssistantCard);
        _messagingClient.Subscribe<SelectAssistantMessage>(Ask, SubscriptionType.Disposable);
        return base.Initialize();
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        if (_isChosen) return;
        Emphasize(BasicAssistantCard);
        Emphasize(RVAssistantCard);
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        if (!_isChosen || IsAskedFor) return; // only covered by another screen
        _isChosen = false;
        // With A and B queued, A leaves and is told that the screen is gone, then B, now at the
        // head, is presented.
        _requests.Dequeue().OnUIHidden();
        if (_requests.TryPeek(out var next)) Present(next);
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<SelectAssistantMessage>(Ask);

    private void Listen(AssistantCardUI card, AssistantType type, AssistantCardUI other)
    {
        card.Initialize();
        card.OnPressed += () => Choose(type, other);
        card.OnButtonClicked += _ => Dismiss(other);
    }

    private void Ask(SelectAssistantMessage request)
    {
        _requests.Enqueue(request);
        if (_requests.Count == 1) Present(request);
    }

    private void Present(SelectAssistantMessage request)
    {
        // Setup also makes both cards answer again, since the choice before this one deactivated
        // the pressed card and the other.
        BasicAssistantCard.Setup(request.BasicAssistantData);
        RVAssistantCard.Setup(request.RVAssistantData);
        // Dismiss took one card out of the row, so the row is emptied and filled with both again.
        CardsLayoutGroup.Clear();
        CardsLayoutGroup.Fill(BasicAssistantCard, RVAssistantCard);
        Show();
    }

    /// <summary>In the frame of the payment, so that a game that ends right afterwards has the helper who was paid for.</summary>
    private void Choose(AssistantType type, AssistantCardUI other)
    {
        // The pressed card has already deactivated itself; blocking the other keeps the request
        // from getting a second answer.
        other.Deactivate();
        _isChosen = true;
        _requests.Peek().OnAssistantSelected(type);
    }

    private void Dismiss(AssistantCardUI other) => CardsLayoutGroup.Remove(other, () => World.Tweens.Call(HideDelay, () => Hide()).TiedTo(Object));

    /// <summary>On the sheet inside: the row scales the card itself as it comes.</summary>
    private void Emphasize(AssistantCardUI card)
    {
        var sheet = card.Sheet;
        // Stopping the old tween and starting from full size keeps a second showing from swelling
        // a sheet that is already enlarged.
        sheet.StopTweens();
        sheet.ScaleTo(AnimationPreset.CardScale, AnimationPreset.CardScaleDuration).From(Vector3.One).With(AnimationPreset.CardScaleEase);
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;
}
