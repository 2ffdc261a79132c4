/// <summary>
/// Gives each axis a bit of its own, so that they can be joined: X | Z is 5.
/// </summary>
[Flags]
public enum ShakeAxis { X = 1, Y = 2, Z = 4 }
