namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>The mud on a horse's coat, and the gleam that it has once that is washed off. Both are gone when the horse is.</summary>
public sealed class HorseMud : Component
{
    private const float SplashTime = 0.5f, RinseTime = 1.2f, Gleam = 0.55f;

    private static readonly Color Brown = Color.Hex(0x5C3D24), Light = Color.Hex(0xFFF6D8);

    private Tween _change;

    /// <summary>Body and hair.</summary>
    public required IReadOnlyList<View> Coat { get; init; }

    /// <summary>Where on a horse mud sticks.</summary>
    public Picture? Splashes { get; init; }

    /// <summary>Plays around a horse that has been washed.</summary>
    public ParticleEmitter? Shine { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float Amount { get; private set; }

    public void Splash()
    {
        Shine?.Stop();
        foreach (var view in Coat)
        {
            view.Set("_Noise2Tex", Splashes);
            view.Set("_Noise2Color", Brown);
            view.Set("_Noise2SubTiling", Vector4.Zero);
        }
        Change(1, SplashTime, Show);
    }

    public void Rinse()
    {
        if (Amount == 0) return;
        Shine?.Play();
        Change(0, RinseTime, amount =>
        {
            Show(amount);
            Polish(1 - amount);
        });
    }

    protected override void OnDisabled()
    {
        _change.Stop();
        Amount = 0;
        foreach (var view in Coat) view.Reset();
    }

    private void Change(float to, float seconds, Action<float> write)
    {
        _change.Stop();
        _change = World.Tweens.Number(Amount, to, seconds, write).With(Ease.Linear).TiedTo(Object);
    }

    private void Show(float amount)
    {
        Amount = amount;
        for (var i = 0; i < Coat.Count; i++) Coat[i].Set("_Noise2Power", new Vector4(amount));
    }

    private void Polish(float share)
    {
        for (var i = 0; i < Coat.Count; i++)
        {
            Coat[i].Set("_Coat1RimColor", Light);
            Coat[i].Set("_Coat1RimPower", new Vector4(Gleam * share));
        }
    }
}
