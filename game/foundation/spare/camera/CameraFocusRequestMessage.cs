namespace GameCore.CameraFocus;

/// <summary>Asks the listener with this key to show its place.</summary>
public readonly record struct CameraFocusRequestMessage(string Key);
