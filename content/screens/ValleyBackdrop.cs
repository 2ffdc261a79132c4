using Content.Films;
using Content.Interface;

namespace Content.Screens;

/// <summary>Fills its box with one of the country's pictures as soon as that is taken.</summary>
internal sealed class ValleyBackdrop(Func<ValleyPictures, Sprite?> choose) : Component
{
    private ValleyPictures _pictures = null!;

    public void Paint(Brush brush, Rect box)
    {
        if (choose(_pictures) is { } picture) brush.Cover(box, picture);
    }

    [Inject]
    private void Construct(ValleyPictures pictures) => _pictures = pictures;
}
