namespace GameModules.InteractableSystem;

/// <summary>A horse has drunk.</summary>
public sealed class DrinkTaskTracker : InteractionTaskTrackerMono;
