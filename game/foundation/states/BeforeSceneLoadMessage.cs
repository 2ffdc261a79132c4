namespace GameModules.Services.ApplicationStateMachine.Messages;

/// <summary>A scene is about to be loaded.</summary>
internal sealed class BeforeSceneLoadMessage;
