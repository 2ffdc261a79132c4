namespace GameCore.CameraFocus;

/// <summary>Asks the listener with this key to show its place.</summary>
internal readonly record struct CameraFocusRequestMessage(string Key);
