using Content.Interface;
using Content.Tables;

namespace Content.Scenes;

/// <summary>The picture that says what a place is about: the same on the ground and in the panel, for those who read nothing.</summary>
public static class Emblem
{
    private const float Units = 100, AboveGrass = 0.12f;

    /// <summary>Of a place that is paid for.</summary>
    public static Sprite Of(LevelEnum scene, Mark price)
    {
        if (HelperRow.Find(scene, price.Place.Name) != null) return Icon.Helper.Sprite;
        var place = PlaceRow.Find(scene, price.Place.Name) ?? throw price.Wrong($"neither places.tsv nor helpers.tsv has {price.Place.Name}");
        return place.Emblem.Sprite;
    }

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
