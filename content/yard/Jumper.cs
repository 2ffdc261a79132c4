namespace Content.Yard;

/// <summary>Jumps when it is told to, one jump at a time.</summary>
public sealed class Jumper : Component
{
    private Tween _jump;

    public int Jumps { get; private set; }

    public void Jump()
    {
        if (_jump.IsRunning) return;
        Jumps++;
        _jump = Object.JumpTo(Object.Position, height: 2, seconds: 0.8f).OnComplete(() => Object.PunchScale(new(0.2f, -0.3f, 0.2f), 0.3f));
    }
}
