namespace Engine;

/// <summary>Keeps the painted pictures ready and tells the brush where they are.</summary>
internal interface IGallery
{
    /// <summary>Where a picture is found by the quad with this number; nothing while it is still being painted.</summary>
    (bool IsIcon, int Number)? Place(Sprite sprite, int quad);

    /// <summary>Where the quad with this number finds the world, out of focus. It hides all that lies behind this box of the window.</summary>
    int World(float blur, Rect hidden, int quad);

    ref readonly Letters.Letter Letter(char character);
}
