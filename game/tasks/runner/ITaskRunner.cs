namespace GameCore.Gameplay.Tasks;

/// <summary>Runs one mission at a time: panel, hints, lessons and the celebration at its end.</summary>
internal interface ITaskRunner : IDisposable
{
    void Initialize();

    void RunTask(TaskUnit taskUnit, TaskOperationToken token, int taskNumber);

    void StopTask();
}
