namespace GameModules.InteractableSystem;

/// <summary>When an area begins with whoever has come in.</summary>
public enum InteractionType
{
    InteractWhenStopped = 0,
    InteractWhenTriggered = 1,

    /// <summary>While the figure stands; each step breaks it off, each stop begins it anew.</summary>
    InteractWhileStay = 2,
}
