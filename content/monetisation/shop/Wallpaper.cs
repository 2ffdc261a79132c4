/*
 * Draws one tile with two icons and repeats it over a stretched image, whose visible part a mover
 * shifts diagonally.
 */
using Content.Interface;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>Faint horseshoes and hearts that drift behind what is sold.</summary>
internal static class Wallpaper
{
    private static readonly Sprite Tile = new("Wallpaper", static p => p.Add(-.5, -.5, .26, Icon.Horseshoe, -20).Add(.5, .5, .2, Icon.Heart, 15), 192, 192);

    /// <summary>
    /// The sizes count tiles: 7.5 by 4.7 keeps them about square on an area 1.6 times as wide as
    /// high.
    /// </summary>
    public static SceneObject Build(float across = 7.5f, float down = 4.7f)
    {
        var image = new Image { Sprite = Tile, IsStretched = true, Part = new(0, 0, across, down), Radius = Theme.RoundLarge, Opacity = 0.07f };
        return Box().Named("wallpaper").Full().With(image, new RawImageUvRectMover { Speed = new(0.05f, -0.05f) });
    }
}
