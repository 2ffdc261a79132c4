namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Owns the records of the pens. A foal is born within the call that brings its parents together; only a breeding that an
/// older record holds as running is waited for.
/// </summary>
public interface IBreedingService
{
    /// <summary>After the stable.</summary>
    void Initialize();

    /// <summary>The live record of a pen, which is made when it has none yet.</summary>
    BreedingSpotSaveData RegisterBreedingSpot(string spotID);

    /// <summary>In the first pen that is free.</summary>
    void StartBreeding(HorseSaveData first, HorseSaveData second);

    /// <summary>The parents stay busy until the pen lets them go. A pen that is not free refuses.</summary>
    void StartBreeding(string spotID, HorseSaveData first, HorseSaveData second);

    void SkipAllTimers();
    void SkipTimer(string spotID);
    void RemoveParentsFromSpot(string spotID);
    void RemoveChildFromSpot(string spotID);
    bool TryGetBreedingSpotSaveData(string spotID, [NotNullWhen(true)] out BreedingSpotSaveData? spot);

    /// <summary>Of the last foal of a pen, also when they have left it. Empty for any other horse.</summary>
    IReadOnlyList<string> GetParents(string foalID);

    /// <summary>Running or completed.</summary>
    bool TryGetTimer(string spotID, [NotNullWhen(true)] out SavableTimer? timer);

    /// <summary>That of the pen in which the horse stands as a parent.</summary>
    bool TryGetTimerByHorse(string horseID, [NotNullWhen(true)] out SavableTimer? timer);

    bool ContainsBreedingSpot(string spotID);
    bool IsHasBreedingSpot();
    bool IsHasFreeBreedingSpot();
    bool IsTutorialCompleted();
}
