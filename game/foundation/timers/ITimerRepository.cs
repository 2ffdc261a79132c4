namespace Kestrum.Modules.TimersService;

/// <summary>One savable timer for each key, shared by all who ask for it.</summary>
public interface ITimerRepository
{
    /// <summary>Resumes a stored run that still has time left. One that ended while the game was closed waits for its owner.</summary>
    SavableTimer Get(string key);

    SavableTimer GetOrStart(string key, int seconds, bool ignoreTimeScale = true);

    /// <summary>Prolongs the run, or begins one, but never beyond the most.</summary>
    SavableTimer GetOrAddTimeWithMax(string key, int addSeconds, int maxSeconds, bool ignoreTimeScale = true);

    bool TryGet(string key, [NotNullWhen(true)] out SavableTimer? timer);

    void Register(string key, SavableTimer timer);
}
