namespace Kestrum.GameLogic;

/// <summary>Brings the rider and everything around him to life.</summary>
internal interface ILevelGameplayInitializer : IInitializerManual, IDestroyManual;
