/*
 * Takes coins for a meal, or asks the experience service whether a kindness still teaches. Feed is
 * wired through the Actions list, petting and brushing in InitializeCare, which runs first and so
 * initializes the feed button before its handlers are added. Whenever experience has been given,
 * ShowExperience redraws what can change with the level.
 */
namespace GameCore.UI;

// Feeding, petting and brushing. Each makes the horse more experienced.
public sealed partial class StablesUI
{
    public required BaseButtonUI FeedButton { get; init; }
    public required BaseButtonUI PetButton { get; init; }
    public required BaseButtonUI BrushButton { get; init; }
    public required Text FeedPriceText { get; init; }
    public string FeedPriceTextFormat { get; init; } = "{0}";

    /// <summary>Tints a price that the player cannot pay.</summary>
    public Color TooDearColor { get; init; } = Color.White;

    public AudioData? FeedSFX { get; init; }
    public AudioData? PetSFX { get; init; }

    private bool _hasToldOfEnough; // of the chosen horse

    private void InitializeCare()
    {
        foreach (var button in (BaseButtonUI[])[FeedButton, PetButton, BrushButton]) button.Initialize();
        PetButton.OnClicked += WithHorse(Pet);
        BrushButton.OnClicked += WithHorse(Brush);
    }

    /// <summary>
    /// The horse is read at the click and not at the wiring, so one handler serves whichever horse
    /// is selected. Without one the click does nothing.
    /// </summary>
    private Action WithHorse(Action<HorseSaveData> act) => () =>
    {
        if (SelectedHorse is { } horse) act(horse);
    };

    private void Feed(HorseSaveData horse)
    {
        if (ObstacleToFeeding(horse) != null) return;
        // Fixed before the experience is added, since a higher level would change the price.
        var price = FeedPriceOf(horse);
        Meals++;
        Play(FeedSFX);
        ViewUI.Preview.InteractFeeder();
        _wallet.RemoveResource(new(CurrencyType.Money, price));
        // The amount is that of the following level: a horse at level 4 asks for level 5.
        _experienceService.AddExperience(horse, _experienceService.GetPerSingleExperience(horse.Rarity.Level + 1));
        ShowExperience(horse);
    }

    private void Pet(HorseSaveData horse)
    {
        Play(PetSFX);
        ViewUI.Preview.InteractPet();
        TeachByKindness(PetButton, horse);
    }

    private void Brush(HorseSaveData horse)
    {
        ViewUI.Preview.InteractWash();
        TeachByKindness(BrushButton, horse);
    }

    /// <summary>Whoever sees the bar stand still is told why, once.</summary>
    private void TeachByKindness(BaseButtonUI button, HorseSaveData horse)
    {
        if (_experienceService.TryTeachByKindness(horse))
        {
            ShowExperience(horse);
            return;
        }
        // Select clears the flag, so the next chosen horse can bring the message again.
        if (!_hasToldOfEnough) Warn(button, $"{horse.Personal.Name} has learnt enough for now");
        _hasToldOfEnough = true;
    }

    private void ShowExperience(HorseSaveData horse)
    {
        _selectedCell?.UpdateLevel();
        ViewUI.UpdateLevel();
        StatsUI.UpdateStats(horse.Rarity.Level, horse.Stat);
        UpdateIncome(horse);
        // The price follows the level, so a horse that has just risen can become too dear for the
        // same purse.
        UpdateFeedPrice();
    }

    private void UpdateFeedPrice()
    {
        // UpdateMoney also comes here when no horse is selected; the old text then stays.
        if (SelectedHorse is not { } horse) return;
        var isTooDear = ObstacleToFeeding(horse) != null;
        FeedPriceText.Value = string.Format(FeedPriceTextFormat, $"{FeedPriceOf(horse):price}");
        FeedPriceText.Color = isTooDear ? TooDearColor : Color.White;
        // Of the obstacles only that of feeding looks at the purse, so a change of money needs to
        // renew this one block alone.
        FeedButton.SetInteractableBlock(this, isTooDear);
    }

    private PlaceValueNumberInt FeedPriceOf(HorseSaveData horse) => _market.GetFeedPrice(horse.Rarity.Level);

    private void Play(AudioData? sound)
    {
        if (sound != null) _audioService.Play(sound);
    }
}
