namespace GameModules.InteractableSystem;

/// <summary>What kind of figure someone is. Areas, doors and piles admit by these bits.</summary>
[Flags]
public enum InteractionEntityType
{
    None = 0,
    Player = 2,
    Assistant = 4,
    Horse = 8,
    Customer = 16,
    Narrator = 32,
    RidingHorse = 64,
    CollectAssistant = 128,
    All = 254,
}
