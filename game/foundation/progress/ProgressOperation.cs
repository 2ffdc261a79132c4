namespace GameModules.Core.ProgressService;

/// <summary>Whoever does the work sets the status first and tells the end afterwards.</summary>
public class ProgressOperation(int controlId = 0) : IProgressOperation
{
    public int ControlId => controlId;
    public string Description { get; private set; } = "";
    public ProgressStatus Status { get; private set; } = ProgressStatus.Await;
    public bool IsDone => Status is ProgressStatus.Success or ProgressStatus.Failed;
    public float PercentComplete => PercentCompleteFunc?.Invoke() ?? (IsDone ? 1 : 0);
    public Func<float>? PercentCompleteFunc { get; private set; }
    public Exception? OperationException { get; private set; }

    public event Action<string>? StatusDescriptionChange;
    public event Action<IProgressOperation>? OnComplete;
    public event Action<IProgressOperation>? OnCanceled;

    public void SetStatus(ProgressStatus status) => Status = status;

    public void SetPercentCompleteFunc(Func<float> percentComplete) => PercentCompleteFunc = percentComplete;

    public void SetOperationDescription(string description)
    {
        Description = description;
        StatusDescriptionChange?.Invoke(description);
    }

    public void SetOperationException(Exception? error) => OperationException = error;

    public void CompleteOperation() => OnComplete?.Invoke(this);

    public void CancelOperation() => OnCanceled?.Invoke(this);
}
