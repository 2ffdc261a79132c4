namespace Engine;

/// <summary>Keeps the painted pictures ready and tells the brush where they are.</summary>
internal interface IGallery
{
    /// <summary>Where a picture is found by the quad with this number; nothing while it is still being painted.</summary>
    (bool IsIcon, int Number)? Place(Sprite sprite, int quad);

    /// <summary>This shows the world as a picture.</summary>
    void World(in Quad quad);

    ref readonly Letters.Letter Letter(char character);
}
