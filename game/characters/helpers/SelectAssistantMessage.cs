using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace GameCore.Gameplay.AI;

/// <summary>
/// A helper has been paid for, and the player is to choose which one comes. Both calls are made once, the second when the choice has left the screen.
/// </summary>
public readonly record struct SelectAssistantMessage(
    AssistantData BasicAssistantData,
    AssistantData RVAssistantData,
    Action<AssistantType> OnAssistantSelected,
    Action OnUIHidden);
