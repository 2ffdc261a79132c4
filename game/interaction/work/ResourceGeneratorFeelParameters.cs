namespace GameModules.InteractableSystem;

/// <summary>A body that shakes. Channels that are not given stay still.</summary>
public sealed record ResourceGeneratorFeelParameters(ShakeChannel? Scale = null, ShakeChannel? Rotation = null, ShakeChannel? Position = null);
