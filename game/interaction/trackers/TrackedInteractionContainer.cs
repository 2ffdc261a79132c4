namespace GameModules.InteractableSystem;

/// <summary>A step with the name by which missions ask for it.</summary>
public sealed class TrackedInteractionContainer(string key, InteractionBehaviorBase behavior)
{
    public string Key => key;
    public InteractionBehaviorBase Behavior => behavior;

    internal Action<InteractionBehaviorBase>? Subscribers { get; set; }
}
