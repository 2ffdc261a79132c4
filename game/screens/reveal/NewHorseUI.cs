/*
 * Leads a new horse from the message that announces it to the player's choice. Open looks the
 * horse up and has the better copies made, and PlayShowAnimation fills the parts and previews the
 * horse as it is. Clicks on a cell go to Preview, a new name to Name and a paid slot to Take,
 * which writes the chosen version onto the stored horse through the id they share. These methods
 * work on the same horse fields, so Open has to set them before the rest can run.
 */
namespace GameCore.UI;

/// <summary>
/// Reveals a young horse, which is in the stable already, and offers it as it is, with one more star or one step rarer. The only
/// way out is to take one of them.
/// </summary>
public sealed class NewHorseUI : UIRootElementMono, INewHorseUI
{
    private IMessagingClient _messagingClient = null!;
    private IStableService _stableService = null!;
    private NewHorseDataProcessor _newHorseDataProcessor = null!;
    /// <summary>
    /// The first comes from the stable. The next two are copies known only to this screen, null
    /// when no star or rarity is left to gain, and the last is whichever of the three is being
    /// previewed.
    /// </summary>
    private HorseSaveData? _saveData, _starHorseSaveData, _rarityHorseSaveData, _selectedHorse;
    private IReadOnlyList<string> _parentIDs = [];
    private Action? _pickedCallback;

    public required NewHorseViewUI ViewUI { get; init; }
    public required NewHorseStatsUI StatsUI { get; init; }
    public required StableModifiersUI ModifiersUI { get; init; }
    public required NewHorseFamilyUI FamilyUI { get; init; }
    public required NewHorseIncreaseSlots IncreaseSlots { get; init; }

    public override IProgressOperation Initialize()
    {
        _messagingClient.Subscribe<OpenNewHorseUIMessage>(Open, SubscriptionType.Disposable);
        IncreaseSlots.Initialize();
        ViewUI.OnNamed += Name;
        IncreaseSlots.OnSlotRewardClicked += Take;
        IncreaseSlots.OnSlotCellClicked += cell => Preview(cell.BindingHorse);
        return base.Initialize();
    }

    /// <summary>The ridden one, or else the newest.</summary>
    public void ShowAnyHorseFromStables()
    {
        var horse = _stableService.TryGetDefaultHorse(out var ridden) ? ridden : _stableService.GetAllHorses().LastOrDefault();
        // The pending callback is passed along because Open overwrites the field with what the
        // message carries.
        if (horse != null) Open(new(horse.UniqueID, _pickedCallback));
    }

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        if (_saveData == null) return;
        StatsUI.Bind(_saveData);
        // Parents that the stable no longer has drop out here, and the family hides itself when
        // too few are left.
        FamilyUI.Setup(_saveData, [.. _parentIDs.Select(_stableService.GetHorseOrDefault).OfType<HorseSaveData>()]);
        IncreaseSlots.Setup([_saveData, _starHorseSaveData, _rarityHorseSaveData]);
        // Without this, Preview would take the same horse for already shown and return, though
        // OnEndHide has emptied the view and the modifiers.
        _selectedHorse = null;
        Preview(_saveData);
        ViewUI.Celebrate(_saveData.Rarity.Rarity);
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        ViewUI.Clear();
        ModifiersUI.DestroyModifiers();
    }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<OpenNewHorseUIMessage>(Open);
        base.OnDestroyed();
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient, IStableService stableService, IStatService statService, World world)
    {
        _messagingClient = messagingClient;
        _stableService = stableService;
        _newHorseDataProcessor = new(statService, world.Chance);
    }

    /// <summary>The offers are drawn here, so that they stay the same when another screen covers this one for a while.</summary>
    private void Open(OpenNewHorseUIMessage message)
    {
        if (!_stableService.TryGetHorse(message.HorseID, out _saveData))
        {
            // Whoever sent the message still gets the call, though nothing is shown.
            message.Call?.Invoke();
            return;
        }
        _pickedCallback = message.Call;
        _parentIDs = message.ParentIDs ?? [];
        (_starHorseSaveData, _rarityHorseSaveData) = _newHorseDataProcessor.CreateImprovedCopies(_saveData);
        Show();
    }

    private void Preview(HorseSaveData horse)
    {
        if (horse == _selectedHorse) return;
        _selectedHorse = horse;
        ViewUI.Setup(horse, TypeOf(horse));
        StatsUI.Setup(horse);
        ModifiersUI.CreateModifiers(horse.Rarity.Rarity, horse.Stat.Modifiers);
        IncreaseSlots.Select(horse);
    }

    private void Name(string name)
    {
        _stableService.ChangeHorseName(_saveData!.UniqueID, name);
        // The copies need the name too, since Preview writes the name of the horse it is given and
        // would bring the old one back.
        foreach (var offered in (ReadOnlySpan<HorseSaveData?>)[_starHorseSaveData, _rarityHorseSaveData]) offered?.Personal.Name = name;
        ViewUI.NameText.Value = name;
    }

    /// <summary>
    /// The horse as it was born matches neither copy and falls through to Default; a missing copy
    /// is null and matches nothing.
    /// </summary>
    private NewHorseType TypeOf(HorseSaveData offered) =>
        offered == _starHorseSaveData ? NewHorseType.Star
        : offered == _rarityHorseSaveData ? NewHorseType.Rarity
        : NewHorseType.Default;

    private void Take(IncreaseSlotType slot, HorseSaveData horse)
    {
        // If the horse has left the stable nothing is written, but the callback still runs and the
        // screen still closes.
        if (_stableService.ContainsHorse(horse.UniqueID))
        {
            _stableService.ChangeHorseRarity(horse.UniqueID, horse.Rarity.Rarity);
            _stableService.ChangeHorseStars(horse.UniqueID, horse.Rarity.Stars);
            _stableService.ChangeHorseStats(horse.UniqueID, horse.Stat);
        }
        // Emptied before it is called, so that another Take, even one during the call, does not
        // run it twice.
        var picked = _pickedCallback;
        _pickedCallback = null;
        picked?.Invoke();
        Hide();
    }
}
