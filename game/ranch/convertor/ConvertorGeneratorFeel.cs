namespace GameModules.InteractableSystem;

/// <summary>A convertor that shakes.</summary>
public sealed class ConvertorGeneratorFeel(ShakingLook look) : FeelStateBase(look);
