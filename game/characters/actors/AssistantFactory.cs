/*
 * Leaves the making of a helper of a given type to subclasses, and ties a finished one to the
 * workplaces.
 */
using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace GameCore.Gameplay.AI;

/// <summary>Hires helpers of one kind for certain places.</summary>
public abstract class AssistantFactory : ActorFactory
{
    public IReadOnlyList<AssistantData> AssistantsData { get; init; } = [];

    public IReadOnlyList<IInteractablePlace> WorkPlaces { get; init; } = [];

    public abstract IActor Create(AssistantType type);

    /// <summary>
    /// With no places listed, this does nothing.
    /// </summary>
    public void BindToWorkPlaces(IActor assistant)
    {
        foreach (var place in WorkPlaces) place.BindAssistant(assistant);
    }
}
