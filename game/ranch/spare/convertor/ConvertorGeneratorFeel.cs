namespace GameModules.InteractableSystem;

/// <summary>A convertor that shakes.</summary>
internal sealed class ConvertorGeneratorFeel(ShakingLook look) : FeelStateBase(look);
