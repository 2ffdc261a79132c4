namespace GameModules.InteractableSystem;

/// <summary>Water has been pumped.</summary>
public sealed class PumpTaskTracker : InteractionTaskTrackerMono;
