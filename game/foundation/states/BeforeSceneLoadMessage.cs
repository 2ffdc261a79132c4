namespace GameModules.Services.ApplicationStateMachine.Messages;

/// <summary>A scene is about to be loaded.</summary>
public sealed class BeforeSceneLoadMessage;
