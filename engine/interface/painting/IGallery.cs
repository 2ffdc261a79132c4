namespace Engine;

/// <summary>Keeps the painted pictures ready and tells the brush where they are.</summary>
internal interface IGallery
{
    /// <summary>Where a picture is found; nothing while it is still being painted.</summary>
    (bool IsIcon, int Number)? Place(Sprite sprite);

    /// <summary>Where the world is found, out of focus. It hides all that lies behind this box of the window.</summary>
    int World(float blur, Rect hidden);

    ref readonly Letters.Letter Letter(char character);
}
