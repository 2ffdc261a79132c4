namespace GameModules.InteractableSystem;

/// <summary>A convertor with parts that turn.</summary>
public sealed class ResourceConvertorFeel(TurningLook look) : FeelStateBase(look);
