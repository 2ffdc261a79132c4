namespace Content.Horses;

/// <summary>Where a horse lays its head against the rider, and the side from which one sees both.</summary>
/// <param name="Rider">His feet.</param>
/// <param name="Ahead">Where the horse looks.</param>
/// <param name="Side">Level, from them to the camera.</param>
internal readonly record struct Meeting(Vector3 Rider, Vector3 Ahead, Vector3 Side)
{
    /// <summary>What is put together as if the horse looked to the right of the picture.</summary>
    public Vector3 InScene(Vector3 inPicture) => Ahead * inPicture.X + Vector3.UnitY * inPicture.Y - Side * inPicture.Z;
}
