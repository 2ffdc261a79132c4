namespace GameModules.TextureFeatures;

/// <summary>One large picture that takes in small ones of equal size.</summary>
internal sealed class RuntimeAtlas(AtlasSettings settings)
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
        CheckSize(picture);
        position = default;
        if (!HasEmptySpace) return false;
        Put(picture, position = Reserve());
        return true;
    }

    /// <summary>Takes the next block, for a picture that comes later.</summary>
    public (int X, int Y) Reserve()
    {
        if (!HasEmptySpace) throw new InvalidOperationException("The atlas is full.");
        var (line, column) = Math.DivRem(_taken++, _columns);
        return (column * settings.BlockSize, settings.AtlasSize - (line + 1) * settings.BlockSize);
    }

    /// <summary>In place of what the block held.</summary>
    public void Put(Picture picture, (int X, int Y) position)
    {
        CheckSize(picture);
        const int BytesAPixel = 4;
        var lineLength = settings.BlockSize * BytesAPixel;
        for (var line = 0; line < settings.BlockSize; line++)
        {
            var start = ((position.Y + line) * settings.AtlasSize + position.X) * BytesAPixel;
            picture.Pixels.AsSpan(line * lineLength, lineLength).CopyTo(Picture.Pixels.AsSpan(start));
        }
        Picture.Changed();
    }

    private void CheckSize(Picture picture)
    {
        if ((picture.Width, picture.Height) != BlockSize) throw new ArgumentException("Texture size mismatch", nameof(picture));
    }
}
