using Content.Scenes;

namespace Content.Horses;

/// <summary>
/// Finds them a place to meet: where he stands if the horse has room before him and the camera sees both, or else a few steps on. It comes to him from
/// whichever side that is so.
/// </summary>
internal sealed class MeetingPlaces(World world)
{
    private const int Turns = 12;
    private const float Step = 1.6f; // metres
    private const int MostSteps = 3;
    private const float Tail = 1.1f, Nose = 0.6f, Flank = 0.35f; // metres from the middle of a horse
    private const float Elbow = 0.75f, Bulk = 1.1f; // metres from its spine to whoever stands there, and to a horse

    // As much as a picture that is hidden altogether.
    private const float StepWeighs = 0.12f, BackWeighs = 0.35f, RoundWeighs = 0.2f;

    private readonly Vantage _vantage = new(world);
    private readonly List<Neighbour> _others = [];

    /// <param name="rider">On his feet.</param>
    /// <param name="horse">That comes to him.</param>
    /// <param name="shown">Stands where it is looked at from then on.</param>
    public Meeting Find(SceneObject rider, SceneObject horse, InSight shown)
    {
        world.Space.FindNeighbours(rider, Step * MostSteps + 2 * Bulk + Tail, _others);
        var towardRider = (rider.Position - horse.Position).WithY(0).Direction();
        var best = new Meeting(rider.Position, rider.Position.X >= horse.Position.X ? Vector3.UnitX : -Vector3.UnitX, -Vector3.UnitZ);
        var least = float.PositiveInfinity;
        for (var steps = 0; steps <= MostSteps && least > steps * StepWeighs; steps++)
            foreach (var spot in Around(rider.Position, steps))
                for (var turn = 0; turn < Turns; turn++)
                {
                    var ahead = Vector3.Transform(Vector3.UnitX, Angles.Turn(0, turn * Angles.PerTurn / Turns, 0));
                    if (!HasRoom(spot, ahead, rider, horse)) continue;
                    foreach (var side in (ReadOnlySpan<Vector3>)[new(ahead.Z, 0, -ahead.X), new(-ahead.Z, 0, ahead.X)])
                    {
                        var price = steps * StepWeighs + (1 + side.Z) * BackWeighs + (1 - Vector3.Dot(ahead, towardRider)) * RoundWeighs;
                        if (price >= least) continue;
                        var meeting = new Meeting(spot, ahead, side);
                        shown.Object.Place(spot + meeting.InScene(CloseUps.BesideRider), Angles.Look(side));
                        var seen = _vantage.Look(shown, meeting.InScene(CloseUps.Friendship.Eye));
                        price += seen.IsFree ? 0 : seen.Hidden + seen.Filled;
                        if (price < least) (least, best) = (price, meeting);
                    }
                }
        shown.Object.Place(best.Rider + best.InScene(CloseUps.BesideRider), Angles.Look(best.Side));
        return best;
    }

    private IEnumerable<Vector3> Around(Vector3 here, int steps)
    {
        if (steps == 0)
        {
            yield return here;
            yield break;
        }
        var (ways, intent) = (world.Space.Ways, world.Find<Intent>());
        here = ways.NearestFree(here); // he may lean against a hedge
        for (var turn = 0; turn < Turns; turn++)
        {
            var spot = here + Angles.Along(turn * Angles.PerTurn / Turns, steps * Step);
            spot.Y = world.Space.HeightAt(spot);
            if (!ways.IsFree(spot) || !ways.IsStraight(here, spot)) continue;
            if (intent?.WouldMeanMark(spot) != true) yield return spot; // or he would pay there, or leave by a door
        }
    }

    /// <summary>It stands in no fence, and in nobody.</summary>
    private bool HasRoom(Vector3 spot, Vector3 ahead, SceneObject rider, SceneObject horse)
    {
        var ways = world.Space.Ways;
        var middle = spot - ahead * HorseHello.NoseToCheek;
        var aside = new Vector3(ahead.Z, 0, -ahead.X) * Flank;
        var (tail, nose) = (middle - ahead * Tail, middle + ahead * Nose);
        foreach (var foot in (ReadOnlySpan<Vector3>)[middle + aside, middle - aside, tail + aside, tail - aside, nose])
            if (!ways.IsFree(foot)) return false;
        if (!ways.IsStraight(spot, tail)) return false;
        foreach (var other in _others)
        {
            if (other.Object == rider || other.Object == horse || other.Velocity != default && !other.IsBulky) continue;
            var nearest = Segments.Nearest(Flattening.Flat(tail), Flattening.Flat(spot), other.Spot);
            if (Vector2.Distance(nearest, other.Spot) < (other.IsBulky ? Bulk : Elbow)) return false;
        }
        return true;
    }
}
