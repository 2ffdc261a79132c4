namespace Engine;

public enum WindowMode { Plain, Maximised, FullScreen }

/// <summary>How a window lies on the screen. The size is the one it has, or returns to, in the plain mode.</summary>
public readonly record struct WindowShape(int Width, int Height, WindowMode Mode = WindowMode.Plain)
{
    /// <summary>Below this no screen of the game can be read.</summary>
    public const int LeastWidth = 640, LeastHeight = 360;

    public static readonly WindowShape Usual = new(1280, 720);

    /// <summary>Reads what <see cref="ToString"/> has written. Anything else is the usual shape.</summary>
    public static WindowShape Read(string? text) =>
        text?.Split(' ') is [var across, var down, var name]
        && int.TryParse(across, out var width)
        && int.TryParse(down, out var height)
        && Enum.TryParse<WindowMode>(name, out var mode)
        && Enum.IsDefined(mode)
            ? new(Math.Max(width, LeastWidth), Math.Max(height, LeastHeight), mode)
            : Usual;

    public override string ToString() => $"{Width} {Height} {Mode}";
}
