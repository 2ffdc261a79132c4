using Content.Art.Pieces;
using Content.Horses;

namespace Content.Stables;

/// <summary>A horse comes in from the yard, past the rider and through the open doors of its new box, and turns round to look out of it.</summary>
internal static class MovingIn
{
    private const float Pace = 4.2f;

    /// <summary>How far before the middle of the boxes one is out in the yard, and where the rider is passed.</summary>
    private const float Yard = 8.6f, Aisle = 3, PastRider = 1.9f;

    /// <param name="place">Whose horse is there.</param>
    /// <param name="doors">In the middle of the boxes.</param>
    /// <param name="doorX">From there to where one walks through.</param>
    /// <param name="after">Seconds for which it still waits out there.</param>
    public static Routine Begin(StablePlace place, SceneObject doors, float doorX, float after)
    {
        var stand = place.SpawnPoint;
        return stand.World.Routines.Start(Come(stand, WayTo(stand, doors, doorX), after), stand);
    }

    private static IEnumerator<Wait> Come(SceneObject stand, Spline way, float after)
    {
        var (home, facing) = (stand.Position, stand.Rotation);
        var greeting = stand.Get<HorseGreeting>();
        greeting.Enabled = false; // it has somewhere to go
        var isThere = false;
        if (stand.Find<SplineFollower>() == null) stand.Add(new SplineFollower());
        var navigator = stand.Find<SplineNavigator>() ?? stand.Add(new SplineNavigator { MaxMoveSpeed = Pace, SpeedFactor = 12, StoppingDistance = 0.012f });
        var run = new CustomHorseRun(way, navigator, home);
        run.LineUp(); // at once, or one would see it in its box before it comes
        yield return Wait.Seconds(after);
        stand.LocalScale = Vector3.One; // not before, or all would wait in each other
        run.StartRun(onArrived: () => isThere = true);
        while (!isThere) yield return Wait.Frame;
        stand.MoveTo(home, 0.3f);
        yield return stand.TurnTo(facing, 0.3f).UntilEnd();
        greeting.Enabled = true;
        greeting.Greet();
    }

    /// <summary>Within the box it goes round once, so that it arrives with its head at the front.</summary>
    private static Spline WayTo(SceneObject stand, SceneObject doors, float doorX)
    {
        var home = doors.ToLocal(stand.Position);
        Vector3[] corners =
        [
            new(doors.ToLocal(Vector3.Zero).X, home.Y, Yard), // the way out is in the middle of the scene
            new(doorX + PastRider, home.Y, Aisle),
            new(doorX, home.Y, StableBoxes.Front),
            new(float.Lerp(doorX, home.X, 0.35f), home.Y, -0.4f),
            new(float.Lerp(doorX, home.X, 0.95f), home.Y, -0.5f),
            home,
        ];
        return new([.. corners.Select(doors.ToWorld)]);
    }
}
