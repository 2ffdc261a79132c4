namespace GameModules.InteractableSystem;

/// <summary>A workstation with parts that turn.</summary>
internal sealed class WorkstationRotatingFeel(TurningLook look) : FeelStateManual(look);
