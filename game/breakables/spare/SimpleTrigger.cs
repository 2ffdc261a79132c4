/*
 * Turns the raw begin and end events of the object's trigger into callbacks for things that carry
 * a T. Enter and exit have separate callback lists, and a subscription's flags choose which of
 * them it joins. Nothing is stored, so a late subscriber does not hear of what is already inside.
 */
namespace GameModules.BreakableSystem;

/// <summary>Tells of things of a kind that come into its trigger or leave it, without remembering them.</summary>
internal class SimpleTrigger<T> : Component where T : class
{
    private Action<T>? _onEnter, _onExit;

    public void SubscribeOnEnter(Action<T> callback) => Subscribe(callback, TriggerEventType.Enter);

    public void SubscribeOnExit(Action<T> callback) => Subscribe(callback, TriggerEventType.Exit);

    /// <summary>Who is subscribed already is not called twice.</summary>
    public void Subscribe(Action<T> callback, TriggerEventType type)
    {
        // Removing first keeps a callback in a list once at most. Only the lists named by type are
        // touched: adding Exit leaves an earlier Enter in place.
        Unsubscribe(callback, type);
        if (type.HasFlag(TriggerEventType.Enter)) _onEnter += callback;
        if (type.HasFlag(TriggerEventType.Exit)) _onExit += callback;
    }

    public void UnsubscribeOnEnter(Action<T> callback) => Unsubscribe(callback, TriggerEventType.Enter);

    public void UnsubscribeOnExit(Action<T> callback) => Unsubscribe(callback, TriggerEventType.Exit);

    public void Unsubscribe(Action<T> callback, TriggerEventType type)
    {
        if (type.HasFlag(TriggerEventType.Enter)) _onEnter -= callback;
        if (type.HasFlag(TriggerEventType.Exit)) _onExit -= callback;
    }

    protected override void OnCreated()
    {
        var trigger = Object.Get<Trigger>();
        trigger.Begun += Enter;
        trigger.Ended += Exit;
    }

    private void Enter(Trigger other)
    {
        // Without listeners the lookup of the component is skipped.
        if (_onEnter != null && other.Object.Has(out T? item)) _onEnter(item);
    }

    private void Exit(Trigger other)
    {
        if (_onExit != null && other.Object.Has(out T? item)) _onExit(item);
    }
}
