/*
 * A ShowHorseSelectionUIMessage brings the horses and a callback, which Offer stores before it
 * shows the screen. PlayShowAnimation then builds the cards from the pool, and OnEndShow unfolds
 * them and starts the timed turns. Select puts a card's horse in the large place: the timer calls
 * it directly, a click reaches it through LookAt, which stops the timer. Take and Close both let
 * go of the callback and hide the screen, after which OnEndHide returns the cards.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Offers a few horses, the cheapest card first, beside a large one that can be turned. Each has its turn there, until the player looks at one
/// of them himself. The choice goes to whoever asked for it once the card is paid for; leaving without one chooses nothing.
/// </summary>
public sealed class HorseSelectionUI : UIRootElementMono, IHorseSelectionUI
{
    private const int KindsOfCards = 3;
    private const float ComesFrom = 0.8f; // of a card's size

    /// <summary>
    /// In the order of the row. The cards are borrowed from the pool, and Clear gives them back.
    /// </summary>
    private readonly List<HorseSelectionCardUI> _selectionCards = [];
    private IPoolService _poolService = null!;
    private IMessagingClient _messagingClient = null!;
    private IStatService _stats = null!;
    private IReadOnlyList<HorseData> _horses = [];
    private Action<HorseData>? _onSelected;
    private HorseSelectionCardUI? _selectedCard;
    /// <summary>
    /// Kept apart so that the player's interest in one horse can stop the turns while the unfolding
    /// runs on.
    /// </summary>
    private Tween _animationSequence, _turns;

    /// <summary>With a place for the income.</summary>
    public string DescriptionTextFormat { get; init; } = "{0}";

    public required SceneObject Panel { get; init; }
    public required SceneObject SelectionLayoutGroup { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }

    /// <summary>What one of the horses may cost.</summary>
    public ResourcesUI? Purse { get; init; }

    public required HorsePreviewUI Preview { get; init; }
    public required Text HeaderText { get; init; }
    public required Text CharacterText { get; init; }
    public required Text DescriptionText { get; init; }

    /// <summary>Passes over a horse that has just been chosen.</summary>
    public required Shine SelectHorseVFX { get; init; }

    /// <summary>Shine behind a rare horse.</summary>
    public required Group EpicRaysVFX { get; init; }

    public required Template SelectionCardTemplate { get; init; }
    public HorseSelectionUIAnimationPreset AnimationPreset { get; init; } = new();

    /// <summary>The one that is shown large.</summary>
    public HorseData? SelectedHorse => _selectedCard?.BindingData;

    /// <summary>
    /// Construct must have run before, since the subscription needs the injected client.
    /// </summary>
    public override IProgressOperation Initialize()
    {
        Purse?.Initialize();
        CloseButton.OnClicked += Close;
        // Otherwise the next turn would swap the horse under the player's hand.
        Preview.PreviewRender.OnTurned += () => _turns.Stop();
        _messagingClient.Subscribe<ShowHorseSelectionUIMessage>(Offer, SubscriptionType.Permanent);
        return base.Initialize();
    }

    protected override void PlayShowAnimation()
    {
        Clear();
        CloseButton.Object.LocalScale = Vector3.Zero;
        // The button stays blocked until OnEndShow has unfolded the panel and the button has grown
        // to full size.
        CloseButton.AddInteractableBlock(this);
        Panel.LocalScale = new(1, 0, 1);
        // The price follows the place in the sorted row, not the rarity itself: places 0, 1 and 2
        // become Base, Rare and Epic, and a fourth horse would be Base again. Horses of equal
        // rarity keep the order of the message.
        foreach (var (i, horse) in _horses.OrderBy(horse => horse.RarityData.Rarity).Index()) AddCard(horse, (HorseUICardType)(i % KindsOfCards));
        if (_selectionCards.Count > 0) Select(_selectionCards[0]);
        base.PlayShowAnimation();
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        _animationSequence.Stop();
        // The cards start transparent and at 0.8 of their size, as AddCard left them, and reach
        // full opacity and size alongside the panel.
        var sequence = World.Tweens.Sequence().Append(Panel.ScaleTo(1, AnimationPreset.ShowDuration).With(AnimationPreset.ShowEase));
        foreach (var card in _selectionCards)
            sequence = sequence.Join(card.Content.FadeTo(1, AnimationPreset.ShowSelectionCardFadeDuration))
                .Join(card.AnimationRect.Object.ScaleTo(1, AnimationPreset.ShowSelectionCardScaleDuration).With(AnimationPreset.ShowSelectionCardScaleEase));
        _animationSequence = sequence.Tween.OnComplete(() => CloseButton.Object
            .ScaleTo(1, AnimationPreset.CloseButtonShowDuration).With(AnimationPreset.CloseButtonShowEase)
            .OnComplete(() => CloseButton.RemoveInteractableBlock(this)));
        _turns.Stop();
        var turns = World.Tweens.Sequence();
        // The first card is selected already, so it gets no turn here. With three cards and the
        // default 1.4 seconds, the second comes after 1.4 and the third after 2.8; there the turns
        // end and the third stays.
        foreach (var card in _selectionCards.Skip(1)) turns = turns.Pause(AnimationPreset.TurnDuration).Call(() => Select(card));
        _turns = turns.Tween;
    }

    protected override void OnEndHide()
    {
        Clear();
        base.OnEndHide();
    }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<ShowHorseSelectionUIMessage>(Offer);
        base.OnDestroyed();
    }

    [Inject]
    private void Construct(IPoolService poolService, IMessagingClient messagingClient, IStatService stats)
    {
        _poolService = poolService;
        _messagingClient = messagingClient;
        _stats = stats;
    }

    private void Offer(ShowHorseSelectionUIMessage message)
    {
        // Both fields are set before Show, because building the cards reads the horses.
        _horses = message.Horses;
        _onSelected = message.HorseSelectedCallback;
        Show();
    }

    private void Close()
    {
        _onSelected = null;
        Hide();
    }

    private void AddCard(HorseData horse, HorseUICardType type)
    {
        var card = _poolService.Spawn<HorseSelectionCardUI>(SelectionCardTemplate, SelectionLayoutGroup);
        card.Content.Opacity = 0;
        card.AnimationRect.Object.LocalScale = new(ComesFrom);
        // The income is drawn by chance, so it is drawn once for each card; the large description
        // later reads the same number from card.Income.
        card.Setup(horse, type, DrawIncome(horse));
        card.OnSelectedClicked += LookAt;
        card.OnGotClicked += Take;
        _selectionCards.Add(card);
    }

    private void Take(HorseSelectionCardUI card, ButtonType paidWith)
    {
        // Taken out of the field before it is invoked, so that a second payment, or a callback
        // that leads back here, finds nothing to call.
        var chosen = _onSelected;
        _onSelected = null; // once is enough
        _turns.Stop();
        chosen?.Invoke(card.BindingData!);
        Hide();
    }

    private void LookAt(HorseSelectionCardUI card)
    {
        // Only the player's own look stops the turns. Were this done in Select, the first timed
        // turn would end its own sequence.
        _turns.Stop();
        Select(card);
    }

    private void Select(HorseSelectionCardUI card)
    {
        // The old card is lowered before the new one is raised; in the other order, choosing the
        // same card again would leave it unselected.
        _selectedCard?.Deselect();
        _selectedCard = card;
        card.Select();
        var horse = card.BindingData!;
        HeaderText.Value = horse.Name;
        CharacterText.Value = horse.Character;
        DescriptionText.Value = string.Format(DescriptionTextFormat, card.Income);
        ShowPreview(horse);
    }

    private void ShowPreview(HorseData horse)
    {
        Preview.Show(horse);
        SelectHorseVFX.Tweener.Restart();
        // This goes by the rarity of the horse and not by its card type, so a Rare horse on a Base
        // card has rays as well.
        EpicRaysVFX.FadeTo(horse.RarityData.Rarity >= Rarity.Rare ? 1 : 0, AnimationPreset.SwitchDuration);
    }

    /// <summary>What its card promises. The horse will earn just that, as long as its author has fixed it.</summary>
    private int DrawIncome(HorseData horse) => horse.StatData.Stats.TryGetValue(StatType.PassiveIncome, out var income)
        ? WholeNumber.Of(_stats.GetStatValue(StatType.PassiveIncome, income.Draw(World.Chance), horse.Level))
        : 0;

    /// <summary>
    /// Runs before the cards are built and again after hiding; a second run in a row finds an empty
    /// list.
    /// </summary>
    private void Clear()
    {
        // Both tweens reach into the cards, so they stop before the cards go back; a late turn
        // could otherwise select one that is already returned.
        _animationSequence.Stop();
        _turns.Stop();
        Preview.Clear();
        _selectedCard = null;
        foreach (var card in _selectionCards)
        {
            // Without this, a reused card would carry the handlers of earlier shows and report one
            // click several times.
            card.OnSelectedClicked -= LookAt;
            card.OnGotClicked -= Take;
            card.Deselect();
            // Only a card that still exists can be returned to the pool.
            if (card.IsAlive()) _poolService.Despawn(card);
        }
        _selectionCards.Clear();
    }
}
