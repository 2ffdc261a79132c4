namespace GameCore.Gameplay;

/// <summary>Nobody comes to the forest but the rider and his horse.</summary>
public sealed class ForestBootstrapper : Bootstrapper
{
    protected override void InitializeScene() => Object.Get<MountHub>().Initialize();
}
