namespace GameModules.Services.PathRendererService;

/// <summary>What hangs below it is cleared from outside to inside, so nothing of it is in the way to the rest.</summary>
public sealed class Cluster : Component;
