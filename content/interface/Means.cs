namespace Content.Interface;

/// <summary>What the scripted player has in hand.</summary>
internal enum Means { Stick, Keys, Mouse }
