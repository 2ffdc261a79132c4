namespace GameModules.InteractableSystem;

/// <summary>A place that runs a chain of steps for whoever uses it.</summary>
public interface IInteractablePlace
{
    /// <summary>Whom the place serves right now. Steps must bear that it is nobody.</summary>
    IInteractionEntity? InteractingEntity { get; }

    IReadOnlyList<IActor> Assistants { get; }

    bool HasAssistant { get; }

    bool IsActiveAndEnabled { get; }

    event Action? OnInteractionCompleted;

    event Action<IActor>? OnAssistantBound;

    event Action<IActor>? OnAssistantUnbound;

    void BindAssistant(IActor assistant);

    void UnbindAssistant(IActor assistant);
}
