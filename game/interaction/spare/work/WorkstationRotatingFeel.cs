namespace GameModules.InteractableSystem;

/// <summary>A workstation with parts that turn.</summary>
public sealed class WorkstationRotatingFeel(TurningLook look) : FeelStateManual(look);
