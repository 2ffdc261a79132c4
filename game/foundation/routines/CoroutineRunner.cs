namespace GameModules.Services.CoroutineRunnerService;

internal sealed class CoroutineRunner(World world) : ICoroutineRunner
{
    public Routine StartRoutine(IEnumerator<Wait> routine, Component? owner = null) => world.Routines.Start(routine, owner.IsAlive() ? owner.Object : null);

    public void StopRoutine(Routine routine) => routine.Stop();
}
