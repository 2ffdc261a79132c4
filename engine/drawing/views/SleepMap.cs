namespace Engine;

/// <summary>How deeply each spot of a land sleeps: where it does, weeds stand high, paths are overgrown and paint has faded.</summary>
public sealed class SleepMap
{
    public const int Size = 128;

    /// <summary>Over the same square as the land's own map, line after line; from 0, awake, to 255.</summary>
    public byte[] Cells { get; } = new byte[Size * Size];

    internal int Version { get; private set; }

    public void Changed() => Version++;
}
