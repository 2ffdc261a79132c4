namespace GameModules.Core.ProgressService;

internal class ProgressOperation<T>(int controlId = 0) : ProgressOperation(controlId), IProgressOperation<T>
{
    public T? Result { get; private set; }
    public Task<T?> Task { get; private set; } = System.Threading.Tasks.Task.FromResult<T?>(default);

    public void SetResult(T? result) => Result = result;

    public void SetTask(Task<T?> task) => Task = task;
}
