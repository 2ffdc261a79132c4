using Content.Interface;

namespace Content.Templates;

/// <summary>
/// A plate in the air turns to glass while the rider is behind it, with the horse on which he sits, or the next steps that he is to take, or his
/// horse while something nice is done to it. It is gone while the camera is too near to read it, and where another plate that matters more lies
/// over it.
/// </summary>
internal sealed class ShyPlate : Component, ISightStep
{
    private const float Seconds = 0.18f;
    private const float WholeRider = 0.7f; // metres
    private const float Shoulders = 0.25f, Beside = 0.12f, HalfHorse = 0.8f; // metres: what is only before his shoulder hides nobody
    private const float Face = 0.35f, FaceInSaddle = -0.15f; // metres above what the camera follows: who sits is less tall
    private const float HalfFace = 0.25f, OnFace = 0.2f; // metres, and how much of it is left before one
    private const float Step = 0.9f, HalfStep = 0.1f; // metres
    private const float Belly = 0.9f, ToTrail = 1.2f, ToEars = 0.9f; // metres: from there down to the arrows before its hooves, and up
    private const float Around = 2.5f, Room = 1.5f; // metres: all that is to be seen of them lies so near to him, and no plate covers more beside it

    private IPlayer? _player;
    private Group _group = null!;
    private bool _isNew; // the number of a blow would be over before it had faded

    /// <summary>How much is left of it before the rider.</summary>
    public float Glass { get; init; } = 0.45f;

    /// <summary>He may well be behind it: it is his.</summary>
    public bool IsHis { get; init; }

    /// <summary>Metres from the camera at which it is gone.</summary>
    public float TooNear { get; init; } = 7.5f;

    public PlateWeight Weight { get; init; }

    /// <summary>Its place among the others.</summary>
    public PlateOrder? Order { get; private set; }

    /// <summary>How much stronger its words have to be painted, so that one still reads them through the glass. They go with the plate.</summary>
    public float Ink => _group.Opacity <= 0 ? 1 : MathF.Min(1 / _group.Opacity, 1 / Glass);

    /// <summary>Another one that matters more lies over it.</summary>
    public bool GivesWay => Order is { GivesWay: true };

    void ILateStep.LateStep(float seconds)
    {
        if (_player == null || World.Views.Camera?.Object.Position is not { } eye) return;
        var him = _player.CameraTarget.Position;
        var isTooNear = Vector3.Distance(eye, Object.Parent!.Position) < TooNear;
        Order?.Look(him, seconds);
        var wanted = isTooNear || GivesWay ? 0 : IsHis ? 1 : IsNearSight(eye, him) ? FindGlass(eye, him) : CoversHorse(eye) ? Glass : 1;
        _group.Opacity = _isNew ? wanted : _group.Opacity.Toward(wanted, seconds / Seconds);
        _isNew = false;
    }

    protected override void OnEnabled() => _isNew = true;

    protected override void OnCreated()
    {
        _group = Object.Add(new Group());
        if (Weight != PlateWeight.None) Order = new(Object, Weight);
    }

    [Inject]
    private void Construct(IPlayer? player = null) => _player = player;

    /// <summary>Whether it can lie over any of them at all. Most do not, and nothing else is asked of those.</summary>
    private bool IsNearSight(Vector3 eye, Vector3 him)
    {
        var canvas = Object.Parent!;
        var (sight, away) = (him - eye, canvas.Position - eye);
        var share = MathF.Max(Vector3.Dot(away, sight) / sight.LengthSquared(), 0);
        var reach = (Object.Rectangle.Position.Length() + Object.Rectangle.Size.Length() / 2) * canvas.Scale.X;
        return Vector3.Distance(away, sight * share) < reach + Room + Around * share;
    }

    private float FindGlass(Vector3 eye, Vector3 him)
    {
        if (CoversFace(eye)) return MathF.Min(Glass, OnFace);
        var horse = World.Find<MountHub>() is { IsMounted: true, RidingHorseActor.Object: var mount } ? mount : null;
        var face = him + Vector3.UnitY * (horse == null ? Face : FaceInSaddle);
        var isInWay = Covers(eye, face, Beside, Shoulders, WholeRider) || CoversHorse(eye) || horse != null && CoversMount(eye, horse) || CoversTrail(eye);
        return isInWay ? Glass : 1;
    }

    /// <summary>His own, or that of the horse below him, wherever it looks.</summary>
    private bool CoversFace(Vector3 eye)
    {
        if (_player!.CurrentMoveController?.Transform.Find<Silhouette>() is not { } rider) return false;
        foreach (var face in rider.Faces)
            if (Covers(eye, rider.Figure.ToWorld(face), HalfFace, HalfFace, HalfFace)) return true;
        return false;
    }

    private bool CoversHorse(Vector3 eye) => Plates.FindHorse(World) is { } horse && Covers(eye, horse, HalfHorse, HalfHorse, HalfHorse);

    private bool CoversMount(Vector3 eye, SceneObject horse) =>
        Covers(eye, horse.Position + Vector3.UnitY * Belly, HalfHorse, ToEars, ToTrail);

    /// <summary>The next two steps on the line that leads him. Who sees one of them sees where it goes.</summary>
    private bool CoversTrail(Vector3 eye)
    {
        if (World.Find<GroundLine>() is not { Count: > 1 } line) return false;
        var points = line.Points;
        var (next, covered) = (Step, 0);
        for (var i = 1; i < points.Length; i++)
        {
            var length = Vector3.Distance(points[i - 1], points[i]);
            for (; next <= length; next += Step)
            {
                if (!Covers(eye, Vector3.Lerp(points[i - 1], points[i], next / length), HalfStep, HalfStep, HalfStep)) return false;
                if (++covered == 2) return true;
            }
            next -= length;
        }
        return false;
    }

    /// <param name="eye">Of the camera.</param>
    /// <param name="middle">Of what it may cover, which reaches so many metres to each side, up and down.</param>
    private bool Covers(Vector3 eye, Vector3 middle, float aside, float up, float down)
    {
        var canvas = Object.Parent!;
        if (Plates.Find(canvas, eye, middle) is not { } seen) return false;
        var (away, half) = ((seen - Object.Rectangle.Position) * canvas.Scale.X, Object.Rectangle.Size * canvas.Scale.X / 2);
        return MathF.Abs(away.X) < half.X + aside && away.Y > -half.Y - up && away.Y < half.Y + down;
    }
}
