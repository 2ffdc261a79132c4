namespace Kestrum.Modules.StateMachine;

/// <summary>The old state has been left, the new one is about to be entered.</summary>
internal readonly record struct StateEnteredMessage(Type StateType);
