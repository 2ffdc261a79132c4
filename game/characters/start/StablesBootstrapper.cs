namespace GameCore.Gameplay;

public sealed class StablesBootstrapper : Bootstrapper;
