using System.Runtime.CompilerServices;

namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>The mud on a horse's coat, and the gleam that it has once that is washed off. Both are gone when the horse is.</summary>
public sealed class HorseMud : Component
{
    private const float SplashTime = 0.5f, RinseTime = 1.2f, Gleam = 0.55f, Dark = 0.42f;

    private static readonly ConditionalWeakTable<Picture, StrongBox<float>> Brightnesses = [];
    private static readonly Color Wet = Color.Hex(0x553820), Dried = Color.Hex(0xA98B62), Light = Color.Hex(0xFFF6D8);

    private Tween _change, _dulling;

    /// <summary>Body and hair.</summary>
    public required View[] Coat { get; init; }

    /// <summary>Where on a horse mud sticks.</summary>
    public Picture? Splashes { get; init; }

    /// <summary>What is stuck to it besides, so that mud is not taken for a pattern. These are switched off while it is clean.</summary>
    public SceneObject[] Clods { get; init; } = [];

    /// <summary>Plays around a horse that has been washed.</summary>
    public ParticleEmitter? Shine { get; init; }

    /// <summary>Seconds after which it is an ordinary clean horse again. Guests are gone before.</summary>
    public float ShinesFor { get; init; } = float.PositiveInfinity;

    /// <summary>From 0 to 1.</summary>
    public float Amount { get; private set; }

    public void Splash()
    {
        Shine?.Stop();
        _dulling.Stop();
        var mud = Brightness(Coat[0].Material?.PictureOf("_Coat1Tex")) < Dark ? Dried : Wet; // whichever shows on this coat
        foreach (var view in Coat)
        {
            view.Set("_Noise2Tex", Splashes);
            view.Set("_Noise2Color", mud);
            view.Set("_Noise2SubTiling", Vector4.Zero);
        }
        Change(1, SplashTime, static (mud, amount) => mud.Show(amount));
    }

    public void Rinse()
    {
        Shine?.Play();
        _dulling.Stop();
        if (float.IsFinite(ShinesFor)) _dulling = World.Tweens.Call(ShinesFor, this, static mud => mud.GrowDull()).TiedTo(Object);
        Change(0, RinseTime, static (mud, amount) =>
        {
            mud.Show(amount);
            mud.Polish(1 - amount);
        });
    }

    protected override void OnDisabled()
    {
        _change.Stop();
        _dulling.Stop();
        Amount = 0;
        foreach (var clod in Clods) clod.Active = false;
        foreach (var view in Coat) view.Reset();
    }

    /// <summary>Each coat is looked at once, since its pixels may have to be fetched.</summary>
    private static float Brightness(Picture? coat) => coat == null ? 1 : Brightnesses.GetValue(coat, static one => new(Brightness(one.Pixels))).Value;

    /// <summary>From 0 to 1, by a few of them.</summary>
    private static float Brightness(byte[] pixels)
    {
        const int Stride = 4 * 997;
        var sum = 0f;
        var count = 0;
        for (var i = 0; i < pixels.Length; i += Stride)
        {
            var light = pixels[i] + pixels[i + 1] + pixels[i + 2];
            if (light > 0)
            {
                sum += light;
                count++;
            } // black lies between its pieces
        }
        return sum / Math.Max(count, 1) / (3 * 255);
    }

    private void GrowDull()
    {
        Shine?.Stop();
        foreach (var view in Coat) view.Reset(); // to the gleam that its coat has of its own
    }

    private void Change(float to, float seconds, Action<HorseMud, float> write)
    {
        _change.Stop();
        _change = World.Tweens.Number(this, static mud => mud.Amount, write, to, seconds).With(Ease.Linear);
    }

    private void Show(float amount)
    {
        Amount = amount;
        for (var i = 0; i < Coat.Length; i++) Coat[i].Set("_Noise2Power", new Vector4(amount));
        foreach (var clod in Clods)
        {
            clod.Active = amount > 0;
            clod.LocalScale = new(amount);
        }
    }

    private void Polish(float share)
    {
        for (var i = 0; i < Coat.Length; i++)
        {
            Coat[i].Set("_Coat1RimColor", Light);
            Coat[i].Set("_Coat1RimPower", new Vector4(Gleam * share));
        }
    }
}
