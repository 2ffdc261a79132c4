/*
 * Tries out close-ups as the game would show them, and reports those in which too much is hidden
 * or too much of the picture is filled. Run picks the missions of this scenery, Look sets the
 * stage for one of them, and Spots lists where the player may stand; FindFault then places him
 * there and judges the view. One rider and one horse are moved from spot to spot, and Run destroys
 * them at its end, so an instance serves for one run.
 */
using Content.Art;
using Content.Horses;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether the camera sees a great moment, wherever the player has come to it: from all sides, on foot and on horseback. It chooses its side
/// here as it does in the game.
/// </summary>
internal sealed class CloseUpSight
{
    private const float MostHidden = 0.3f, MostFilled = 0.27f;
    private const float OnMark = 0.7f, AtHeap = 1.3f; // metres: from the middle of a mark, and from what was cleared away
    private const float HalfHorse = 0.9f; // metres
    private const int Sides = 8;

    private static readonly Vector3 InSaddle = new(0, 0.75f, 0);

    private readonly Scenery _scenery;
    private readonly SceneryStage _stage;
    private readonly Vantage _vantage;
    private readonly MeetingPlaces _meetings;
    private readonly Faults _faults;
    private readonly SceneObject _rider, _horse;

    public CloseUpSight(Scenery scenery, SceneryStage stage, Kit kit, Faults faults)
    {
        (_scenery, _stage, _faults) = (scenery, stage, faults);
        _vantage = new(stage.World);
        _meetings = new(stage.World);
        _rider = Put(kit.People.Rider());
        _horse = Put(kit.Horses.Template());
    }

    private SceneObject Put(Template figure) => figure.Copy(_stage.World.Container, _stage.World.Lasting);

    public void Run()
    {
        foreach (var closeUp in CloseUps.All)
            foreach (var mission in closeUp.Missions)
                if (mission.Scene.ToString().Equals(_scenery.Name, StringComparison.OrdinalIgnoreCase)) Look(closeUp, mission);
        _rider.Destroy();
        _horse.Destroy();
    }

    private void Look(CloseUp closeUp, Mission mission)
    {
        // One further than the mission's own number, to show the scene as it is once that mission
        // is done.
        _stage.Show(mission.Number + 1, isPopping: false);
        var middle = _stage.World.Lasting.AddChild(mission.Name);
        var shown = middle.Add(closeUp.IsWithRider ? closeUp.Of(_rider, _horse) : closeUp.Of());
        foreach (var isRiding in (bool[])[false, true])
        {
            // Spots are tried one by one only until the first fault, so a mission gets at most one
            // report on foot and one on horseback.
            var fault = Spots(mission).Select(spot => FindFault(closeUp, shown, spot, isRiding)).FirstOrDefault(static fault => fault != null);
            if (fault != null) _faults.Add(mission.Line.Where, $"who comes to {mission.Name} {(isRiding ? "on horseback" : "on foot")} {fault}");
        }
        middle.Destroy();
    }

    private string? FindFault(CloseUp closeUp, InSight shown, Vector3 spot, bool isRiding)
    {
        // Moved before shown.Middle is read below, as the same object serves all spots.
        shown.Object.Position = closeUp.MiddleIn(_scenery, spot);
        var yaw = Angles.Turn(0, Angles.YawOf(shown.Middle - spot), 0);
        // Null also means no fault: a spot where the horse doesn't fit is passed over, not
        // reported.
        if (isRiding && !HasRoom(spot, yaw, shown)) return null;
        _horse.Active = isRiding;
        _horse.Place(spot, yaw);
        _rider.Place(isRiding ? spot + InSaddle : spot, yaw);
        // For this one close-up the eye is given relative to the meeting place, which is sought
        // only after both figures have been placed.
        var eye = closeUp == CloseUps.Friendship ? _meetings.Find(_rider, _horse, shown).InScene(closeUp.Eye) : closeUp.Eye;
        // A fixed close-up is judged from its own eye; for the others that eye is only where the
        // search for a better one starts.
        var seen = _vantage.Look(shown, closeUp.IsFixed ? eye : _vantage.Find(shown, eye));
        // Hidden goes first, so a view that fails on both counts is reported for that alone. With
        // 0.45 hidden it reads "sees only 55 %"; exactly 0.3 still passes.
        var what = seen.Hidden > MostHidden ? $"sees only {100 - 100 * seen.Hidden:0} % of what it is about"
            : seen.Filled > MostFilled ? $"has {100 * seen.Filled:0} % of the picture filled" : null;
        return what == null ? null : $"{what}, at {spot.X:0.0} {spot.Z:0.0}, most of it by the {seen.Worst?.Name}";
    }

    /// <summary>His horse stands neither in a wall nor in whoever is shown.</summary>
    private bool HasRoom(Vector3 spot, Quaternion yaw, InSight shown)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ * HalfHorse, yaw);
        var ways = _stage.World.Space.Ways;
        // Both ends of the horse, 0.9 metres from the spot, have to be free, and what is shown
        // more than 1.8 metres away on the flat. The spot itself has been checked in Spots.
        return ways.IsFree(spot + ahead) && ways.IsFree(spot - ahead) && Flattening.Flat(shown.Middle - spot).Length() > 2 * HalfHorse;
    }

    /// <summary>Where the player may stand when it begins.</summary>
    private IEnumerable<Vector3> Spots(Mission mission)
    {
        var own = _scenery.Marks.Where(mark => mark.Missions.Contains(mission));
        // Nine spots to a mark: eight around it and its middle. Heaps and horses get only the
        // ring, as they fill the middle themselves.
        var marks = own.SelectMany(static mark => Around(mark.Position, OnMark).Append(mark.Position));
        var heaps = _scenery.Things.Where(thing => thing.Mission == mission).SelectMany(static thing => Around(thing.Position, AtHeap));
        // Horses count only at places where the mission has a zone.
        var places = own.Where(static mark => mark.Kind == MarkKind.Zone).Select(static mark => mark.Place);
        var horses = places.SelectMany(_scenery.HorsesAt).SelectMany(static horse => Around(horse.Position, Passages.Beside));
        return marks.Concat(heaps).Concat(horses).Where(spot => _stage.World.Space.Ways.IsFree(spot));
    }

    /// <summary>
    /// The points lie an eighth of a turn apart, so number 2 is a quarter of the way round.
    /// </summary>
    private static IEnumerable<Vector3> Around(Vector3 middle, float metres) =>
        Enumerable.Range(0, Sides).Select(side => middle + Angles.Along(side * Angles.PerTurn / Sides, metres));
}
