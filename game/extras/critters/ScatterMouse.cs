/*
 * Takes one animal from idling through a turn and a swerving run to a dive. Initialize draws its
 * speed, distance and swerve and has to come first; until BeginRun, Step only drives the idle
 * behaviour. After that Step chooses the phase: it turns until it faces its direction, runs until
 * its distance is used up, then dives. Once Step returns true, the controller destroys the object.
 */
namespace GameCore.Gameplay.Environment;

/// <summary>One small animal. Startled, it turns away, runs, and jumps into the ground. Its controller moves it.</summary>
public sealed class ScatterMouse : Component
{
    private const float AlignedDegrees = 5, SplashSeconds = 2;
    private const float Depth = 1; // metres under the ground, where it is gone
    private const float SwerveGrows = 5; // it swerves fully after a fifth of its run, and less and less from there
    private const float NoiseRows = 100; // each animal trembles by a row of its own

    private IPoolService _poolService = null!;
    private ScatterRunData _data = null!;
    private ScatterIdle? _idleBehavior;
    private Vector3 _startPosition, _direction, _lateralDirection;
    private Quaternion _facing; // without the trembling
    private float _runDistance, _runSpeed, _wiggleAmp, _wiggleFreq, _phaseOffset, _shakeSeed, _currentDistance;
    private bool _isRunning, _isTurningPhase, _hasSplashed;

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    public void Initialize(Vector3 direction, ScatterRunData data)
    {
        var chance = World.LookChance;
        _data = data;
        _direction = direction;
        _idleBehavior = Object.Find<ScatterIdle>();
        // Level and square to the run: for a run along +Z this is +X.
        _lateralDirection = Vector3.Cross(Vector3.UnitY, direction).Direction();
        _runDistance = data.RunDistance.GetRandom(chance);
        _runSpeed = data.RunSpeed.GetRandom(chance);
        _wiggleAmp = data.WiggleAmplitude.GetRandom(chance);
        _wiggleFreq = data.WiggleFrequency.GetRandom(chance);
        _phaseOffset = chance.NextSingle() * MathF.Tau;
        _shakeSeed = chance.NextSingle() * NoiseRows;
    }

    public void BeginRun()
    {
        if (_isRunning) return;
        _idleBehavior?.Stop();
        _isRunning = true;
        _isTurningPhase = true;
        _facing = Object.Rotation;
    }

    /// <summary>Whether it is gone.</summary>
    public bool Step(float seconds, float time)
    {
        // The third test also moves the distance on, so it is reached only after the turn.
        // Whatever exceeds the run's length carries over into the dive.
        if (!_isRunning) _idleBehavior?.Step(seconds, time);
        else if (_isTurningPhase) TurnAway(seconds, time);
        else if ((_currentDistance += _runSpeed * seconds) < _runDistance) RunOn(seconds, time);
        else return Dive();
        return false;
    }

    /// <summary>
    /// The dot product is the cosine of half the angle, hence the doubling. Abs is there because a
    /// quaternion and its negative are the same rotation, and Min keeps rounding from pushing Acos
    /// beyond 1, which would give NaN.
    /// </summary>
    private static float DegreesBetween(Quaternion one, Quaternion other) =>
        float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(MathF.Abs(Quaternion.Dot(one, other)), 1)));

    private void TurnAway(float seconds, float time)
    {
        // It runs on while it turns, along its facing, so its path bends.
        Object.Position += Vector3.Transform(Vector3.UnitZ, _facing) * _runSpeed * seconds;
        Face(_direction, seconds, time);
        // Measured without the trembling, which by default can be larger than the five degrees
        // allowed here. The run is then measured from where the turn ends.
        if (DegreesBetween(_facing, Angles.Look(_direction)) < AlignedDegrees)
        {
            _isTurningPhase = false;
            _startPosition = Object.Position;
        }
    }

    private void RunOn(float seconds, float time)
    {
        var share = _currentDistance / _runDistance;
        // At a tenth of the run the factor is 0.5 * 0.9 = 0.45, at a fifth 0.8, at the end 0, so
        // the dive takes over on the straight line.
        var swerve = MathF.Min(SwerveGrows * share, 1) * (1 - share) * _wiggleAmp * MathF.Sin(_wiggleFreq * time + _phaseOffset);
        var target = _startPosition + _direction * _currentDistance + _lateralDirection * swerve;
        if (Vector3.DistanceSquared(target, Object.Position) > 1e-6f) Face(target - Object.Position, seconds, time);
        Object.Position = target;
    }

    private bool Dive()
    {
        // Without a jump it is gone as soon as the run ends.
        if (_data.EndJumpHeight <= 0 || _data.EndJumpDistance <= 0) return true;
        var share = (_currentDistance - _runDistance) / _data.EndJumpDistance;
        // Zero at share 0 and 1, and negative beyond, which carries it under the ground. With a
        // height of 1.5 it passes -1 at a share of about 1.15, and that ends it.
        var height = 4 * _data.EndJumpHeight * share * (1 - share);
        var ground = _startPosition + _direction * _currentDistance;
        var target = ground + Vector3.UnitY * height;
        if (Vector3.DistanceSquared(target, Object.Position) > 1e-5f) Object.Rotation = Angles.Look(target - Object.Position);
        Object.Position = target;
        var hasLanded = share >= 1;
        // Some steps can pass between landing and being gone, so the flag keeps the splash to one.
        if (hasLanded && !_hasSplashed)
        {
            _hasSplashed = true;
            if (_data.DiveVfx is { } splash) _poolService.SpawnAndDespawnInTime(splash, SplashSeconds, ground, Quaternion.Identity);
        }
        return height <= -Depth;
    }

    private void Face(Vector3 direction, float seconds, float time)
    {
        var wanted = Angles.Look(direction);
        var left = DegreesBetween(_facing, wanted);
        var step = _data.TurnSpeed * seconds;
        // The first case also covers an angle of zero, which would otherwise be divided by. At 360
        // degrees a second, a step of 0.02 seconds turns 7.2 degrees: a tenth of the way if 72 are
        // left.
        _facing = left <= step ? wanted : Quaternion.Slerp(_facing, wanted, step / left);
        // Noise of 0.5 means no tilt, and 0.75 half the strength. It is laid over _facing anew
        // each time, so it never builds up.
        var shake = _data.ShakeStrength * (Perlin.Noise(_data.ShakeSpeed * time, _shakeSeed) - 0.5f) * 2;
        Object.Rotation = Quaternion.Normalize(_facing * Quaternion.CreateFromAxisAngle(_data.ShakeAxis.Direction(), float.DegreesToRadians(shake)));
    }
}
