/*
 * Base for places, holding the entity being served, the list of assistants and the completion
 * event. Derived classes set InteractingEntity and decide when an interaction is over; binding and
 * unbinding assistants is handled here and announced through events.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>What all places share: whom they serve, who helps, and who hears of it.</summary>
public abstract class InteractablePlace : Component, IInteractablePlace
{
    private readonly List<IActor> _assistants = [];

    public IInteractionEntity? InteractingEntity { get; protected set; }

    public IReadOnlyList<IActor> Assistants => _assistants;

    public bool HasAssistant => _assistants.Count > 0;

    public bool IsActiveAndEnabled => IsWorking;

    public event Action? OnInteractionCompleted;

    public event Action<IActor>? OnAssistantBound, OnAssistantUnbound;

    /// <summary>Somebody has been hired here who does what such helpers do.</summary>
    public bool IsLeftTo<THelper>() where THelper : IActor
    {
        // Matches by type, so a helper of a derived type or one implementing the interface counts
        // too.
        foreach (var helper in _assistants)
            if (helper is THelper) return true;
        return false;
    }

    public void BindAssistant(IActor assistant)
    {
        // A repeated binding is logged and raises no event, so an assistant is listed at most once
        // and a single Remove is enough to unbind it.
        if (_assistants.Contains(assistant))
        {
            Complain("The current place has already had the assistant.");
            return;
        }
        _assistants.Add(assistant);
        OnAssistantBound?.Invoke(assistant);
    }

    public void UnbindAssistant(IActor assistant)
    {
        if (_assistants.Remove(assistant)) OnAssistantUnbound?.Invoke(assistant);
        else Complain("The current place hasn't had the assistant.");
    }

    /// <summary>
    /// An event can be raised only inside the class that declares it, so derived places announce
    /// completion through this method.
    /// </summary>
    public void InvokeInteractionCompleted() => OnInteractionCompleted?.Invoke();

    private void Complain(string text) => World.Log.Error($"[{GetType().Name}] {Object.Path}: {text}");
}
