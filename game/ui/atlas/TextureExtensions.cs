namespace GameModules.TextureFeatures;

internal static class TextureExtensions
{
    /// <summary>What the camera sees now, as a picture that stays as it is.</summary>
    public static Picture ToTexture2D(this PictureCamera camera) => new(camera.Picture.Width, camera.Picture.Height, [.. camera.Take().Pixels]);

    /// <summary>One block of a picture, such as an atlas.</summary>
    public static Sprite GetSpriteFromTexture(this Picture texture, (int X, int Y) blockPosition, (int X, int Y) blockSize) =>
        Sprite.Of($"{blockPosition}", texture, new(blockPosition.X, blockPosition.Y, blockSize.X, blockSize.Y));
}
