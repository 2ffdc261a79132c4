using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Moves a figure. The game gives it cues; small state graphs decide by them what the figure does, and tell
/// what happens on the way: no event of a clip is ever skipped, however long a frame takes.
/// </summary>
public sealed partial class Animator : Component
{
    private const int UsualValues = 16;

    private readonly Dictionary<string, float> _values = new(UsualValues);
    private readonly LayerRun[] _layers;
    private readonly float[] _pose;
    private readonly bool _isParticular; // it says what it knows, so all else is a mistake
    private Vector3 _root, _position;
    private SceneObject? _measured;
    private int _round;

    public Animator(Skeleton skeleton, params MotionLayer[] layers)
    {
        Skeleton = skeleton;
        _pose = new float[skeleton.PoseLength];
        _bones = new Matrix4x4[skeleton.Bones.Length];
        _layers = [.. layers.Select(layer => new LayerRun(layer, _pose.Length))];
        foreach (var cue in layers.SelectMany(static layer => layer.Cues)) _values.Add(cue.Name, 0);
        _isParticular = _values.Count > 0;
        _solve = Solve;
        skeleton.Rest(_pose);
    }

    public Skeleton Skeleton { get; }

    /// <summary>The clips of some figures carry them along. If this is on, <see cref="Moved"/> tells where to.</summary>
    public bool AppliesRootMotion { get; set; }

    /// <summary>How fast everything runs; 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>It stands as it was modelled, whatever its layers do.</summary>
    public bool IsResting { get; set; }

    /// <summary>A clip has reached an event of this name.</summary>
    public event Action<string>? Happened;

    /// <summary>The lowest layer has played the clip of this state to its end; one that loops, with each round.</summary>
    public event Action<string>? Ended;

    /// <summary>Where root motion carries the figure: whoever listens puts it there.</summary>
    public event Action<Vector3, Quaternion>? Moved;

    /// <summary>What the lowest layer does right now.</summary>
    public string State => _layers[0].State.Name;

    /// <summary>How far the lowest layer is in it, from 0 to 1.</summary>
    public float Progress => _layers[0].Time / _layers[0].State.Motion.Length;

    /// <summary>How long it has been at work, in seconds.</summary>
    public float Age { get; private set; }

    /// <summary>How fast it really gets on, in metres per second at its own size, so that no foot slides.</summary>
    public float Pace { get; private set; }

    public void SetFloat(Cue cue, float value)
    {
        ref var now = ref Value(cue);
        if (now == value) return;
        now = value;
        Told++;
    }

    /// <summary>Comes closer to a value: two thirds of the way in the damping time.</summary>
    public void SetFloat(Cue cue, float value, float damping, float seconds)
    {
        if (damping > 0) value += (Value(cue) - value) * MathF.Exp(-seconds / damping);
        SetFloat(cue, value);
    }

    public void SetInteger(Cue cue, int value) => SetFloat(cue, value);

    public void SetBool(Cue cue, bool value) => SetFloat(cue, value ? 1 : 0);

    /// <summary>Stays set until a state graph uses it.</summary>
    public void SetTrigger(Cue cue) => SetFloat(cue, 1);

    public void ResetTrigger(Cue cue) => SetFloat(cue, 0);

    public float GetFloat(Cue cue) => _values.GetValueOrDefault(cue.Name);

    public int GetInteger(Cue cue) => (int)GetFloat(cue);

    public bool Is(Cue cue) => GetFloat(cue) != 0;

    /// <summary>Whether a trigger was set. It is used up by the question.</summary>
    public bool Take(Cue trigger)
    {
        if (!Is(trigger)) return false;
        ResetTrigger(trigger);
        return true;
    }

    /// <summary>-1 if there is none of this name.</summary>
    public int LayerIndex(string name) => _layers.FindIndex(name, static (layer, name) => layer.Layer.Name == name);

    public float GetLayerWeight(int layer) => _layers[layer].Weight;

    public void SetLayerWeight(int layer, float weight) => _layers[layer].Weight = Math.Clamp(weight, 0, 1);

    /// <summary>Goes over into a state by force, from its beginning or from so many seconds on.</summary>
    public void Play(string state, float fade = 0.15f, int layer = 0, float from = 0) => _layers[layer].Enter(this, state, fade, from);

    /// <summary>How many seconds a state takes.</summary>
    public float LengthOf(string state, int layer = 0) => _layers[layer].Find(state).Motion.Length;

    /// <summary>Tells everybody who listens that something has happened, like a step.</summary>
    public void Report(string what) => Happened?.Invoke(what);

    /// <summary>Grows whenever it is told something new.</summary>
    internal int Told { get; private set; }

    /// <summary>Grows whenever any layer goes over into another state.</summary>
    internal int Changes { get; set; }

    /// <summary>A round of a clip is over: what its root has travelled until then counts.</summary>
    internal void Arrive(LayerRun layer)
    {
        if (layer != _layers[0]) return;
        if (Moved != null && AppliesRootMotion)
        {
            layer.ForgetPose(0);
            Travel(layer);
            if (layer.State.Motion.Loops) _root = default;
        }
        Ended?.Invoke(layer.State.Name);
    }

    internal void Step(float seconds)
    {
        seconds *= Speed;
        Age += seconds;
        MeasurePace(seconds);
        foreach (var layer in _layers) layer.Decide(this);
        if (seconds > 0)
            foreach (var layer in _layers) layer.Advance(this, seconds);
        foreach (var layer in _layers)
            if (Shows(layer)) layer.ForgetPose(seconds);
        if (AppliesRootMotion) Travel(_layers[0]);
        Skeleton.Advance(this, seconds);
        ForgetPose(seconds);
    }

    protected override void OnEnabled() => World.Animators.Add(this);

    protected override void OnDisabled() => World.Animators.Remove(this);

    private ref float Value(Cue cue)
    {
        ref var value = ref CollectionsMarshal.GetValueRefOrAddDefault(_values, cue.Name, out var isKnown);
        if (isKnown || !_isParticular) return ref value;
        _values.Remove(cue.Name);
        throw new ArgumentException($"A figure with a {Skeleton.GetType().Name} does not know the cue {cue}.");
    }

    private bool Shows(LayerRun layer) => layer.Weight > 0 && !IsResting;

    /// <summary>Who sits on another figure gets on as fast as that one does.</summary>
    private SceneObject Bearer()
    {
        for (var above = Object.Parent; above != null; above = above.Parent)
            if (above.IsBone) return above.Parent!;
        return Object;
    }

    private void MeasurePace(float seconds)
    {
        const float Fastest = 12; // metres a second; what is faster was put elsewhere
        const float Readiness = 14; // how quickly the legs follow a change
        var bearer = Bearer();
        var position = bearer.Position;
        var way = bearer == _measured ? (position - _position) with { Y = 0 } : default;
        _measured = bearer;
        _position = position;
        if (seconds <= 0 || way == default && Pace == 0) return;
        var pace = way.Length() / seconds / MathF.Max(bearer.Scale.Y, 0.01f);
        if (pace < Fastest) Pace = float.Lerp(pace, Pace, MathF.Exp(-seconds * Readiness));
    }

    private void Travel(LayerRun layer)
    {
        if (_round != layer.Round)
        {
            _round = layer.Round;
            _root = default;
        }
        var root = Skeleton.Travel(layer.Pose(this));
        var step = root - _root;
        _root = root;
        if (step != default) Moved?.Invoke(Object.Position + Vector3.Transform(step * Object.Scale, Object.Rotation), Object.Rotation);
    }
}
