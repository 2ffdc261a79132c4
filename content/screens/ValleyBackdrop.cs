using Content.Films;
using Content.Interface;

namespace Content.Screens;

/// <summary>Fills its box with one of the country's pictures, or with a plain one for as long as that is not taken yet.</summary>
internal sealed class ValleyBackdrop(Func<ValleyPictures, Sprite?> choose, Sprite? plain = null) : Component
{
    private ValleyPictures _pictures = null!;

    public void Paint(Brush brush, Rect box)
    {
        if ((choose(_pictures) ?? plain) is { } picture) brush.Cover(box, picture);
    }

    [Inject]
    private void Construct(ValleyPictures pictures) => _pictures = pictures;
}
