namespace GameModules.Core.ProgressService;

/// <summary>Whoever does the work sets the status first and tells the end afterwards.</summary>
public class ProgressOperation : IProgressOperation
{
    public string Description { get; private set; } = "";
    public ProgressStatus Status { get; private set; } = ProgressStatus.Await;
    public bool IsDone => Status is ProgressStatus.Success or ProgressStatus.Failed;

    public event Action<IProgressOperation>? OnComplete;
    public event Action<IProgressOperation>? OnCanceled;

    public void SetStatus(ProgressStatus status) => Status = status;

    public void SetOperationDescription(string description) => Description = description;

    public void CompleteOperation() => OnComplete?.Invoke(this);

    public void CancelOperation() => OnCanceled?.Invoke(this);
}
