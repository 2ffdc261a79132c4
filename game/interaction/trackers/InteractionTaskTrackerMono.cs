/*
 * Passes the completion of interaction steps on to callbacks registered under a key. Each
 * container joins a key, a step and its callbacks; Tell is attached to the steps from creation to
 * destruction and finds the container by the step that reports.
 */
namespace GameModules.InteractableSystem;

/// <summary>Tells missions whenever one of the steps that it names has been completed.</summary>
public abstract class InteractionTaskTrackerMono : Component
{
    public IReadOnlyList<TrackedInteractionContainer> Containers { get; init; } = [];

    /// <summary>A key that names no step is ignored.</summary>
    public void Subscribe(string key, Action<InteractionBehaviorBase> callback)
    {
        if (Find(key) is { } container) container.Subscribers += callback;
    }

    public bool Unsubscribe(string key, Action<InteractionBehaviorBase> callback)
    {
        if (Find(key) is not { } container) return false;
        // Removing an unknown callback leaves the delegate equal to what it was, so the comparison
        // tells whether anything was removed. Taking out the last one leaves null, which also
        // counts as a removal.
        var before = container.Subscribers;
        container.Subscribers -= callback;
        return before != container.Subscribers;
    }

    public void UnsubscribeAll(string key)
    {
        if (Find(key) is { } container) container.Subscribers = null;
    }

    protected override void OnCreated()
    {
        foreach (var container in Containers) container.Behavior.OnCompletedInteraction += Tell;
    }

    protected override void OnDestroyed()
    {
        foreach (var container in Containers) container.Behavior.OnCompletedInteraction -= Tell;
    }

    private void Tell(InteractionBehaviorBase step) =>
        Containers[Containers.FindIndex(step, static (container, step) => container.Behavior == step)].Subscribers?.Invoke(step);

    /// <summary>
    /// If several containers have the same key, the first is used.
    /// </summary>
    private TrackedInteractionContainer? Find(string key) => Containers.FirstOrDefault(container => container.Key == key);
}
