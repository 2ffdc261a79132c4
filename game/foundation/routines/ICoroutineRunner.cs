namespace GameModules.Services.CoroutineRunnerService;

/// <summary>Runs routines for those that are no components.</summary>
internal interface ICoroutineRunner
{
    /// <summary>It ends with its owner, or else with the game.</summary>
    Routine StartRoutine(IEnumerator<Wait> routine, Component? owner = null);

    void StopRoutine(Routine routine);
}
