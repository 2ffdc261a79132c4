/*
 * Builds one loose object with hearts, confetti, two sounds and a tag with the words, and returns
 * it without a parent, so the caller has to put it into the scene.
 */
using Content.Art.Effects;
using Content.Interface;
using Content.Sounds;

namespace Content.Horses;

/// <summary>Hearts, confetti and a few words about a horse, in the size for a close-up.</summary>
internal static class Rejoicing
{
    private const float NearCamera = 0.45f;

    public static SceneObject Over(string text, EffectArt effects, float wordsDown = 0.86f)
    {
        var joy = new SceneObject("Joy").With(new Heard("heart"), new Heard("gift"));
        // A changed copy, so Love keeps its own burst and size wherever else it is used.
        var hearts = HorseEffects.Love with { PlaysAtOnce = true, Burst = 4, Size = new(0.1f, 0.22f), Spread = new(1.1f, 0.3f, 0.3f) };
        joy.AddChild("Hearts", Vector3.UnitY * 0.4f).Add(new ParticleEmitter(hearts));
        effects["confetti"].Build(joy);
        var words = Floating.Over(joy, "Name", 0, isInFront: true, NearCamera).Holding(Parts.Tag(text, Theme.Honey, 52).Comes(Motions.Pop));
        words.Add(new Caption(wordsDown));
        return joy;
    }
}
