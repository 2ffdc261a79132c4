using Content.Scenes;
using Content.Screens;

namespace Content.Places;

/// <summary>The picture that says what a place is about: the same on the ground and in the panel, for those who read nothing.</summary>
public static class Emblem
{
    private const float Units = 100, AboveGrass = 0.12f;

    /// <summary>By a word in the name of the place; the first that fits counts.</summary>
    private static readonly (string Word, Icon Icon)[] Known =
    [
        ("assistant", Icon.Helper), ("cassa", Icon.Till), ("chips", Icon.Chips), ("soda", Icon.Soda), ("toilets", Icon.Paper), ("washing", Icon.Soap),
        ("pump", Icon.Pump), ("saw", Icon.Saw), ("breeding", Icon.Heart), ("barn_eat", Icon.Hay), ("barn_water", Icon.Water),
    ];

    public static Sprite Of(Place place) => Known.Where(one => place.Name.Contains(one.Word)).Select(one => one.Icon).FirstOrDefault(Icon.Tools).Sprite;

    /// <summary>Flat on the ground and upright for the player, however its place is turned. It is so many metres wide, and lies so far to the right.</summary>
    public static void Lay(SceneObject mark, Sprite picture, float size, float aside = 0)
    {
        var one = mark.AddChild("Emblem");
        one.Place(mark.Position + new Vector3(aside, AboveGrass, 0), Angles.Turn(90, 0, 0));
        one.LocalScale = new(size / Units);
        one.Add(new Canvas { IsInWorld = true });
        one.Add(Tree.Picture(picture, Units));
    }
}
