namespace GameModules.TextureFeatures;

/// <summary>One large picture that takes in small ones of equal size.</summary>
public sealed class RuntimeAtlas(AtlasSettings settings)
{
    private readonly int _columns = settings.AtlasSize / settings.BlockSize;
    private int _taken;

    public Picture Picture { get; } = new(settings.AtlasSize, settings.AtlasSize);

    public (int X, int Y) AtlasSize => (settings.AtlasSize, settings.AtlasSize);

    public (int X, int Y) BlockSize => (settings.BlockSize, settings.BlockSize);

    public bool HasEmptySpace => _taken < _columns * _columns;

    public static implicit operator Picture(RuntimeAtlas atlas) => atlas.Picture;

    /// <summary>Gives the picture's upper left corner in the atlas. The first ones lie in the lowest line.</summary>
    public bool TryAddTexture(Picture picture, out (int X, int Y) position)
    {
        var side = settings.BlockSize;
        if (picture.Width != side || picture.Height != side) throw new ArgumentException("Texture size mismatch", nameof(picture));
        position = default;
        if (!HasEmptySpace) return false;
        position = (_taken % _columns * side, settings.AtlasSize - (_taken / _columns + 1) * side);
        _taken++;
        for (var line = 0; line < side; line++)
            picture.Pixels.AsSpan(line * side * 4, side * 4).CopyTo(Picture.Pixels.AsSpan(((position.Y + line) * settings.AtlasSize + position.X) * 4));
        Picture.Changed();
        return true;
    }
}
