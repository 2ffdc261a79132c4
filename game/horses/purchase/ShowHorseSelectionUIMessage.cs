namespace GameCore.Gameplay.Breeding;

/// <summary>Offers the player these horses. The callback gets the one that was chosen; leaving without a choice calls nothing.</summary>
public readonly record struct ShowHorseSelectionUIMessage(IReadOnlyList<HorseData> Horses, Action<HorseData> HorseSelectedCallback);
