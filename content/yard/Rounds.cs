/// <summary>Begins its line anew at the end, and counts.</summary>
public sealed class Rounds : Component, IFrameStep
{
    private SplineFollower _follower = null!;

    public int Done { get; private set; }

    public void FrameStep(float seconds)
    {
        if (_follower.Progress < 1) return;
        Done++;
        _follower.SetStretch(0, 1);
    }

    protected override void OnCreated() => _follower = Object.Get<SplineFollower>();
}
