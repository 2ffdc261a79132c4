/*
 * Holds the rows of places and helpers against the plan of each played scene, and the marks of the
 * plan against the rows. Run reads the scenery once for each scene and hands it to three overloads
 * of Look, one for places, one for helpers and one for marks, so a name that is missing on either
 * side comes to light. Times are compared by mission number: During.After is the mission after
 * which something is there, During.Until the one with which it ends. A row whose scene is not
 * among the played ones is not looked at.
 */
using Content.Economy;
using Content.Helpers;
using Content.Levels;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the tables of places and helpers and the plans of the scenes tell the same.</summary>
internal static class PlaceChecks
{
    public static void Run(Faults faults)
    {
        foreach (var scene in PlayedScene.All)
        {
            var scenery = SceneryFile.Read(scene.File);
            foreach (var place in PlaceRow.All.Where(place => place.Scene == scene.Level)) Look(place, scenery, faults);
            foreach (var helper in HelperRow.All.Where(helper => helper.Scene == scene.Level)) Look(helper, scenery, faults);
            foreach (var mark in scenery.Marks) Look(mark, scene.Level, scenery, faults);
        }
    }

    private static void Look(PlaceRow place, Scenery scenery, Faults faults)
    {
        var where = place.Line.Where;
        var isPlanned = scenery.Places.Exists(one => one.Name == place.Name);
        if (PlaceRow.Find(place.Scene, place.Name) != place) faults.Add(where, $"{place.Name} is there twice");
        var leadsOn = place.LeadsTo.Length > 0;
        if (!isPlanned) faults.Add(where, $"{scenery.Name}.txt has no place \"{place.Name}\"");
        if (!PlaceBuilders.Has(place.Kind)) faults.Add(where, $"nothing builds a {place.Kind}");
        if (place.Wares.Length > 2) faults.Add(where, "guests choose between two wares at most");
        // Matches exactly two wares. A longer list is reported above and not followed further.
        if (place.Wares is [_, var second]) LookAtSecond(place, second, scenery, faults);
        // A place without coins needs no way onward, no guests and no levels, so the rest does not
        // concern it.
        if (place.Coins.Length == 0) return;
        if (!leadsOn) faults.Add(where, $"no way leads on from {place.Name}");
        if (!PlaceRow.All.Any(other => other.LeadsTo.Contains(place))) faults.Add(where, $"no guest is led to {place.Name}");
        // Without a price there is still one level: no Pay mark asks for one entry in Coins, and
        // three ask for three.
        var levels = Math.Max(1, scenery.Marks.Count(mark => mark.Kind == MarkKind.Pay && mark.Place.Name == place.Name));
        if (levels != place.Coins.Length) faults.Add(where, $"{place.Name} has {levels} levels, and coins for {place.Coins.Length}");
        LookAtWelcome(place, scenery, faults);
    }

    /// <summary>Who has hired somebody for places like this one expects him here, too, unless the mission that opens it says whom its guests want.</summary>
    private static void LookAtWelcome(PlaceRow place, Scenery scenery, Faults faults)
    {
        if (!Array.Exists(HelperRow.All, helper => helper.IsBesideHis(place))) return;
        var marks = scenery.Marks.FindAll(mark => mark.Place.Name == place.Name);
        // A Stand mark tells CoverAll that the place is served by somebody, which decides what
        // helpers have to cover.
        if (HelperRow.CoverAll(place, isServed: marks.Exists(static mark => mark.Kind == MarkKind.Stand))) return;
        // The first Pay mark in the plan stands for the opening, and its first mission has the
        // sentence. Without such a mark this is null, the comparison below is not true, and
        // nothing is reported.
        var opening = marks.Find(static mark => mark.Kind == MarkKind.Pay)?.Missions[0];
        // The space before it keeps out words that merely end in "you", while " your" counts. Case
        // matters, so a "You" does not.
        if (opening?.Sentence.Contains(" you", StringComparison.Ordinal) == false)
            faults.Add(opening.Line.Where, $"no helper looks after {place.Name}, and \"{opening.Sentence}\" does not say that its guests come for the player");
    }

    /// <summary>Nobody wishes for what cannot be fetched yet, nor before the place has taught its first ware.</summary>
    private static void LookAtSecond(PlaceRow place, WareRow ware, Scenery scenery, Faults faults)
    {
        if (scenery.Marks.Find(mark => mark.Kind == MarkKind.Drop && mark.Place.Name == place.Name && mark.What == ware.Name) is not { } drop)
        {
            faults.Add(place.Line.Where, $"{scenery.Name}.txt has no drop for {ware.Name} at {place.Name}");
            // The checks below compare times with this drop and mean nothing without it.
            return;
        }
        var lessons = scenery.Marks.Where(mark => mark.Kind == MarkKind.Drop && mark.Place.Name == place.Name).SelectMany(mark => mark.Missions);
        // With a lesson in mission 12 the second drop may have an After of 12, but not 11.
        // Missions of the second drop itself count as lessons here, too.
        if (lessons.Any(lesson => lesson.Number > drop.During.After)) faults.Add(drop.Where, $"{place.Name} has not taught its first ware by then");
        if (!scenery.Marks.Exists(mark => mark.Kind == MarkKind.Take && mark.What == ware.Name && mark.During.After <= drop.During.After))
            faults.Add(drop.Where, $"{ware.Name} cannot be fetched by then");
    }

    private static void Look(HelperRow helper, Scenery scenery, Faults faults)
    {
        var where = helper.Line.Where;
        if (!scenery.Marks.Exists(mark => mark.Kind == MarkKind.Pay && mark.Place.Name == helper.Place))
            faults.Add(where, $"{scenery.Name}.txt has no price at \"{helper.Place}\"");
        if (!HelperPlaces.Has(helper.Kind)) faults.Add(where, $"nothing builds a {helper.Kind}");
        if (helper.WorkPlaces.Length == 0) faults.Add(where, "he works nowhere");
        if (helper.Kind != HelperKind.Register && helper.Sources.Length == 0) faults.Add(where, "he has no source");
        // Having no can is allowed; a can that is named must be a place of kind Trash.
        if (helper.Can is { Kind: not PlaceKind.Trash }) faults.Add(where, $"{helper.Can.Name} is no can");
        // Find gives the first row with this work, which is the helper himself if no earlier one
        // has it. So of two twins only the later is reported.
        if (Array.Find(HelperRow.All, earlier => HasSameWork(earlier, helper)) is { } twin && twin != helper)
            faults.Add(where, $"{twin.Place} does the same, so he would only stand about");
        foreach (var ware in helper.Wares)
        {
            if (!helper.Sources.Any(source => source.Product == ware)) faults.Add(where, $"none of his sources has {ware.Name}");
            // Only a carrier has to bring the ware to a place that takes it; for other kinds a
            // source is enough.
            if (helper.Kind == HelperKind.Carrier && !helper.WorkPlaces.Any(place => place.Wares.Contains(ware)))
                faults.Add(where, $"none of his places takes {ware.Name}");
        }
    }

    /// <summary>
    /// The order of wares and places counts, so the same ones listed differently are not seen as
    /// twins. Sources are not compared.
    /// </summary>
    private static bool HasSameWork(HelperRow one, HelperRow other) =>
        one.Kind == other.Kind && one.Wares.SequenceEqual(other.Wares) && one.WorkPlaces.SequenceEqual(other.WorkPlaces);

    private static void Look(Mark mark, LevelEnum scene, Scenery scenery, Faults faults)
    {
        var name = mark.Place.Name;
        // Null if the name belongs to a helper or to nothing. The cases for Take and Drop then
        // report the mark as well, since a missing place gives and takes nothing.
        var place = PlaceRow.Find(scene, mark.Place.Name);
        switch (mark.Kind)
        {
            case MarkKind.Take when place?.Product?.Name != mark.What:
                faults.Add(mark.Where, $"places.tsv does not say that {name} gives \"{mark.What}\"");
                break;
            case MarkKind.Drop when place?.Wares.Any(ware => ware.Name == mark.What) != true:
                faults.Add(mark.Where, $"places.tsv does not say that {name} takes \"{mark.What}\"");
                break;
            // A price with the name of a helper pays for him and needs no building. Any other must
            // belong to a place, and its first mission has to change something there.
            case MarkKind.Pay when HelperRow.Find(scene, name) == null:
                if (place == null) faults.Add(mark.Where, $"neither places.tsv nor helpers.tsv has {name}");
                else if (!Changes(scenery, mark.Missions[0].Number))
                    faults.Add(mark.Where, $"{mark.Missions[0].Name} builds nothing");
                break;
            case MarkKind.Stand or MarkKind.Zone when mark.What != "":
                faults.Add(mark.Where, $"there is no mission \"{mark.What}\"");
                break;
            case MarkKind.Door or MarkKind.Gate or MarkKind.Exit:
                LookAtDoor(mark, faults);
                break;
        }
    }

    /// <summary>
    /// For payment 7, something paid for must appear with an After of 7 or vanish with an Until of
    /// 7.
    /// </summary>
    private static bool Changes(Scenery scenery, int payment) =>
        scenery.Things.Exists(thing => PaidPlaces.Include(thing) && (thing.During.After == payment || thing.During.Until == payment));

    /// <summary>The door through which the opening mission itself leads is open while that runs.</summary>
    private static void LookAtDoor(Mark door, Faults faults)
    {
        // FromPlace.Z is the distance along the gate's own axis, and either side of the gate
        // counts alike.
        if (door.Kind == MarkKind.Gate && MathF.Abs(door.FromPlace.Z) < Passages.RoadWidth / 2)
            faults.Add(door.Where, "who only comes near the posts would leave the scene");
        if (!PlayedScene.All.Any(scene => scene.Name == door.What)) faults.Add(door.Where, $"there is no scene \"{door.What}\"");
        // A door to a scene that no mission gives has no earliest time, so it may be open from the
        // beginning.
        if (Array.Find(MissionTable.All, mission => mission.Gives(GiftKind.Door) == door.What) is not { } opener) return;
        // If mission 10 gives the door, an After of 10 is the earliest. A door that is itself a
        // goal of mission 10 may have 9, or he could not go through it in time.
        var earliest = door.Missions.Contains(opener) ? opener.Number - 1 : opener.Number;
        if (door.During.After < earliest) faults.Add(door.Where, $"the door stands open before {opener.Name}");
    }
}
