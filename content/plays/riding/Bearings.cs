namespace Content.Plays;

/// <summary>Whether a ride with one key held leads where that points, or with two at once between them and against neither.</summary>
internal sealed class Bearings(Vector3 start, Vector3 key, Vector3 one, Vector3 other)
{
    private const float Worth = 2; // metres to the side for each one ahead
    private const int Moment = 30; // frames

    private readonly Vector3 _right = Vector3.Cross(Vector3.UnitY, key);
    private readonly List<Vector2> _course = []; // to the right, and ahead
    private Vector2 _furthest;

    /// <summary>Metres by which she has been taken back from one of them at the worst.</summary>
    public float Lost { get; private set; }

    /// <summary>Metres that she has been led to the side, only to stand there.</summary>
    public float Strayed => IsStanding ? _course.Max(one => MathF.Abs(_course[^1].X - one.X) - Worth * MathF.Max(0, _course[^1].Y - one.Y)) : 0;

    private bool IsStanding => _course.Count > Moment && Vector2.Distance(_course[^1], _course[^Moment]) < 0.1f;

    /// <param name="here">Where she is.</param>
    /// <param name="isAmongOthers">She goes round somebody, or is pushed by him: what that takes back is none of her own.</param>
    public void Note(Vector3 here, bool isAmongOthers)
    {
        var ahead = Vector3.Dot(here - start, key);
        var made = new Vector2(Vector3.Dot(here - start, one), Vector3.Dot(here - start, other));
        _furthest = isAmongOthers ? made : Vector2.Max(_furthest, made);
        Lost = MathF.Max(Lost, MathF.Max(_furthest.X - made.X, _furthest.Y - made.Y));
        _course.Add(new(Vector3.Dot(here - start, _right), ahead));
    }
}
