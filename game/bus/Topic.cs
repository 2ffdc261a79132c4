namespace Quenta.Messaging.Services;

internal abstract class Topic
{
    public abstract void RemoveDisposable();
}

/// <summary>The handlers of one message type, in the order in which they came.</summary>
internal sealed class Topic<T> : Topic
{
    private Subscription[] _subscriptions = [];
    private int _count, _deliveries;

    /// <summary>Reaches those who listen when it begins, whoever comes or goes meanwhile.</summary>
    public void Publish(T message)
    {
        var listeners = _subscriptions;
        var count = _count;
        _deliveries++;
        try
        {
            for (var i = 0; i < count; i++) listeners[i].Handler(message);
        }
        finally { _deliveries--; }
    }

    public void Add(Action<T> handler, SubscriptionType type)
    {
        if (IndexOf(handler) >= 0) return;
        if (_count == _subscriptions.Length) Array.Resize(ref _subscriptions, Math.Max(4, _count * 2));
        _subscriptions[_count++] = new(handler, type); // lies behind the end of a running delivery
    }

    public void Remove(Action<T> handler)
    {
        if (IndexOf(handler) is >= 0 and var index) RemoveAt(index);
    }

    public override void RemoveDisposable()
    {
        for (var i = _count - 1; i >= 0; i--)
            if (_subscriptions[i].Type == SubscriptionType.Disposable) RemoveAt(i);
    }

    private int IndexOf(Action<T> handler)
    {
        for (var i = 0; i < _count; i++)
            if (_subscriptions[i].Handler == handler) return i;
        return -1;
    }

    private void RemoveAt(int index)
    {
        if (_deliveries > 0) _subscriptions = [.. _subscriptions]; // a running delivery keeps the old ones
        _count--;
        Array.Copy(_subscriptions, index + 1, _subscriptions, index, _count - index);
        _subscriptions[_count] = default;
    }

    private readonly record struct Subscription(Action<T> Handler, SubscriptionType Type);
}
