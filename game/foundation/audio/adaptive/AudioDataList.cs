namespace GameCore.Gameplay.Audio;

/// <summary>Sounds of which any one will do.</summary>
public sealed class AudioDataList(params AudioData[] items)
{
    public bool IsEmpty => items.Length == 0;

    public AudioData? GetRandom(Random chance) => IsEmpty ? null : items[chance.Next(items.Length)];
}
