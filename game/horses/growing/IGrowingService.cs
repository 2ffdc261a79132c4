namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Takes foals through their stages. One is grown within the call that starts its growth; only a growth that an older record
/// holds as running is waited for.
/// </summary>
public interface IGrowingService
{
    /// <summary>After the breeding service, which has settled who is a foal.</summary>
    void Initialize();

    void StartGrowing(string horseID, string growRuleID);

    /// <summary>It is taken home, and an adult from now on.</summary>
    void CompleteGrowing(string horseID);

    void SkipAllTimers(bool isRecursively);

    /// <summary>Ends the stage in which the horse is, or all that are left.</summary>
    void SkipTimer(string horseID, bool isRecursively);

    /// <summary>False unless the horse is growing right now.</summary>
    bool TryGetTimer(string horseID, [NotNullWhen(true)] out SavableTimer? timer);

    bool IsTutorialCompleted();
}
