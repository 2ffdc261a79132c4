namespace Kestrum.GameLogic;

/// <summary>Brings the rider and everything around him to life.</summary>
public interface ILevelGameplayInitializer : IInitializerManual, IDestroyManual;
