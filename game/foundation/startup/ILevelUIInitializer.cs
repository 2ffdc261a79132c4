namespace Kestrum.GameLogic;

/// <summary>Brings the screens of a scene into being.</summary>
public interface ILevelUIInitializer : IInitializerManual;
