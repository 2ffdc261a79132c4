namespace GameModules.InteractableSystem;

/// <summary>A workstation that shakes.</summary>
internal sealed class WorkstationFeel(ShakingLook look) : FeelStateManual(look);
