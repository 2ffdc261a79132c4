namespace Kestrum.Modules.Delays;

/// <summary>Looks at its clock with every tick of one kind. It ends with the scene in which it began.</summary>
internal abstract class Delay<TTick>(IMessagingClient messagingClient) : IDelay
{
    private Action? _onComplete, _onStop;
    private float _time, _completeTime;

    public float RemainingTime => _completeTime - Now;

    public bool IsComplete { get; private set; }

    protected abstract float Now { get; }

    protected virtual bool IsRepeating => false;

    public void Init(float time, Action? onComplete, Action? onStop)
    {
        _time = time;
        _onComplete = onComplete;
        _onStop = onStop;
    }

    public void Start()
    {
        IsComplete = false;
        _completeTime = Now + _time;
        messagingClient.Subscribe<TTick>(OnTick, SubscriptionType.Disposable);
    }

    public void Stop()
    {
        messagingClient.Unsubscribe<TTick>(OnTick);
        _onStop?.Invoke();
    }

    public void Complete()
    {
        IsComplete = true;
        messagingClient.Unsubscribe<TTick>(OnTick);
        _onComplete?.Invoke();
    }

    private void OnTick(TTick tick)
    {
        if (IsComplete || Now < _completeTime) return;
        if (!IsRepeating)
        {
            Complete();
            return;
        }
        _completeTime += _time; // what is overdue is made up for, once a tick
        _onComplete?.Invoke();
    }
}
