using Content.Sounds;

namespace Content.Economy;

/// <summary>A price shakes its head when the purse of whoever has come to pay it is empty too soon.</summary>
internal sealed class TooDear(SpendArea price) : Component
{
    private const float Delay = 0.25f, Seconds = 0.6f; // it has to rise over his hat first
    private const int Strokes = 5;

    private static readonly Vector3 Tilt = new(0, 0, 9); // degrees

    private readonly Heard _knock = new("hit-nothing") { OnAppearing = false };
    private bool _hasCome;

    protected override void OnCreated()
    {
        Object.Add(_knock);
        price.OnEnter += Come;
        price.OnValueSpendEnd += Answer;
    }

    protected override void OnDestroyed()
    {
        price.OnEnter -= Come;
        price.OnValueSpendEnd -= Answer;
    }

    private void Come() => _hasCome = true;

    /// <summary>Once for each time that he comes: he may wait here while coins trickle in.</summary>
    private void Answer()
    {
        if (_hasCome && !price.IsCompleted) World.Tweens.Call(Delay, this, static one => one.Shake()).TiedTo(Object);
        _hasCome = false;
    }

    private void Shake()
    {
        price.MoveableLabel!.LabelsHolder.PunchTurn(Tilt, Seconds, Strokes);
        _knock.Play();
    }
}
