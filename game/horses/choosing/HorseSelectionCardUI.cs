/*
 * Fills one card from a horse, a card type and an income, and reports what the player does with it
 * through two events. Setup comes first; then Select raises the card and Deselect lowers it. The
 * active state of SelectionRect is the selection itself, which IsStart reads back. A click does
 * not select the card: it only raises OnSelectedClicked, and the listening screen decides.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>One horse of the selection screen, with its price.</summary>
public sealed class HorseSelectionCardUI : Component, IFramed
{
    /// <summary>Fades in.</summary>
    public required Group Content { get; init; }

    /// <summary>With a place for the income.</summary>
    public string DescriptionTextFormat { get; init; } = "{0}";

    public required SceneObject SelectionRect { get; init; }

    /// <summary>For the most precious card alone.</summary>
    public required SceneObject HeaderRect { get; init; }

    public required Text HeaderText { get; init; }
    public required Text CharacterText { get; init; }
    public required Text DescriptionText { get; init; }
    public Shine? GoldShinyEffect { get; init; }
    public required Image IconIMG { get; init; }
    public required SimpleButtonUI SelectButton { get; init; }
    public required RewardButtonsSwitcher RewardButtonsSwitcher { get; init; }

    /// <summary>Rises when the card is chosen.</summary>
    public required Rectangle AnimationRect { get; init; }

    public required Group ClickFadeTarget { get; init; }
    public float ClickDuration { get; init; } = 0.25f;
    public float ClickTopOffset { get; init; } = -30;
    public Easing ClickEase { get; init; } = Ease.OutBack;

    public HorseData? BindingData { get; private set; }

    /// <summary>It is the one that is shown large.</summary>
    public bool IsStart => SelectionRect.Active;

    /// <summary>What such a horse may earn in an hour.</summary>
    public int Income { get; private set; }

    public event Action<HorseSelectionCardUI>? OnSelectedClicked;

    /// <summary>The horse is paid for.</summary>
    public event Action<HorseSelectionCardUI, ButtonType>? OnGotClicked;

    public void Setup(HorseData horse, HorseUICardType type, int income)
    {
        BindingData = horse;
        Income = income;
        RewardButtonsSwitcher.Enable(type.ToButtonType());
        HeaderRect.Active = type == HorseUICardType.Epic;
        HeaderText.Value = horse.Name;
        CharacterText.Value = horse.Character;
        DescriptionText.Value = string.Format(DescriptionTextFormat, income);
        IconIMG.Sprite = horse.Icon;
        // Cards come from a pool, so a Base card has to stop the shine that an earlier use as Rare
        // or Epic may have left playing.
        if (type == HorseUICardType.Base) GoldShinyEffect?.Tweener.Stop();
        else GoldShinyEffect?.Tweener.Play();
    }

    public void Select()
    {
        SelectionRect.Active = true;
        // The offset is negative, so its default of -30 becomes a rise of 30.
        Animate(-ClickTopOffset, 1);
    }

    public void Deselect()
    {
        SelectionRect.Active = false;
        Animate(0, 0);
    }

    /// <summary>
    /// Raises the same event as a click on SelectButton, so the screen ends its automatic turns for
    /// this too.
    /// </summary>
    void IFramed.FrameCame() => OnSelectedClicked?.Invoke(this);

    protected override void OnCreated()
    {
        SelectionRect.Active = false;
        ClickFadeTarget.Opacity = 0;
        RewardButtonsSwitcher.Initialize();
        // Subscribed here and not in Setup, which runs again for a reused card and would then
        // report each click twice.
        RewardButtonsSwitcher.OnRewardClicked += type => OnGotClicked?.Invoke(this, type);
        SelectButton.OnClicked += () => OnSelectedClicked?.Invoke(this);
    }

    private void Animate(float rise, float opacity)
    {
        // A quick change of selection can leave the previous movement and fade running; they would
        // pull against the new ones towards another end value.
        World.Tweens.StopAll(AnimationRect);
        World.Tweens.StopAll(ClickFadeTarget);
        AnimationRect.PositionTo(new(0, rise), ClickDuration).With(ClickEase);
        ClickFadeTarget.FadeTo(opacity, ClickDuration).With(ClickEase);
    }
}
