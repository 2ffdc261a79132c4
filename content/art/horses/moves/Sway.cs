namespace Content.Art.Horses;

/// <summary>Lets tail, mane, forelock and ears swing after the body: each tip hangs on a spring in the world.</summary>
public sealed class Sway
{
    private const float LongPause = 0.3f; // who was not seen for longer starts with everything hanging at rest

    // Where the tip is from the joint, how strongly it is pulled and slowed, and how far it may stray (as a share of its length).
    private static readonly (Vector3 Tip, float Pull, float Drag, float Stray)[] Loose = new (Vector3, float, float, float)[Skeleton.Count];

    static Sway()
    {
        Loose[(int)Bone.Tail1] = (new(0, -0.12f, -0.22f), 160, 11, 0.5f);
        Loose[(int)Bone.Tail2] = (new(0, -0.40f, -0.11f), 90, 7, 0.7f);
        Loose[(int)Bone.Tail3] = (new(0, -0.40f, 0.10f), 60, 5, 0.7f);
        Loose[(int)Bone.Mane1] = Loose[(int)Bone.Mane2] = (new(0.15f, -0.25f, 0), 220, 13, 0.25f);
        Loose[(int)Bone.Forelock] = (new(0.02f, -0.08f, 0.24f), 260, 13, 0.25f);
        Loose[(int)Bone.EarL] = (new(-0.05f, 0.25f, 0), 700, 26, 0.3f);
        Loose[(int)Bone.EarR] = (new(0.05f, 0.25f, 0), 700, 26, 0.3f);
    }

    private readonly (Vector3 Tip, Vector3 Speed)[] _state = new (Vector3, Vector3)[Skeleton.Count];
    private Matrix4x4 _place, _back;
    private Vector3 _wind;
    private float _seconds;
    private bool _started, _settled;

    /// <summary>Call it before each new pose, with the place of the horse in the world.</summary>
    public void Step(in Matrix4x4 place, float seconds)
    {
        _settled = _started && seconds < LongPause;
        _started = true;
        _wind = _settled && seconds > 0 ? (place.Translation - _place.Translation) / seconds * 0.85f : default; // the air goes along, but for a breeze
        _place = place;
        _seconds = MathF.Min(seconds, 1 / 30f);
        Matrix4x4.Invert(place, out _back);
    }

    /// <summary>Turns a loose bone toward where its tip has swung.</summary>
    public void Swing(Bone bone, Vector3 joint, ref Quaternion turn)
    {
        ref readonly var loose = ref Loose[(int)bone];
        if (loose.Pull == 0) return;
        var rest = Vector3.Transform(loose.Tip, turn);
        var goal = Vector3.Transform(joint + rest, _place);
        ref var state = ref _state[(int)bone];
        if (!_settled) state = (goal, default);
        state.Speed += ((goal - state.Tip) * loose.Pull - (state.Speed - _wind) * loose.Drag) * _seconds;
        state.Tip += state.Speed * _seconds;
        var away = state.Tip - goal;
        var most = loose.Stray * Vector3.Distance(goal, Vector3.Transform(joint, _place));
        if (away.Length() > most) state.Tip = goal + away * (most / away.Length());
        var swung = Vector3.Transform(state.Tip, _back) - joint;
        if (swung.LengthSquared() > 0.0001f) turn = Pose.Between(rest, swung) * turn;
    }
}
