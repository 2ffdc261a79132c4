namespace Engine;

/// <summary>Draws pictures of single objects. There is one while a window is open.</summary>
internal interface IPainter
{
    void Paint(PictureCamera camera);

    /// <summary>Draws the world into the window, as it is just now.</summary>
    void Draw(World world);

    void Prepare(IEnumerable<Picture> worn);

    /// <summary>Brings the pixels of its last picture into memory.</summary>
    void Read(PictureCamera camera);
}
