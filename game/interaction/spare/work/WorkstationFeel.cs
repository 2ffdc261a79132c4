namespace GameModules.InteractableSystem;

/// <summary>A workstation that shakes.</summary>
public sealed class WorkstationFeel(ShakingLook look) : FeelStateManual(look);
