using Content.Art;
using Content.Sounds;

namespace Content.Templates;

/// <summary>What a thing is made of: how it sounds under the axe, and what flies off it.</summary>
public sealed record Stuff(AudioData Hit, AudioData Destroy, AudioData Fail, Template Chips, Template Burst)
{
    public static IReadOnlyDictionary<string, Stuff> All(GameSounds sounds) => new Dictionary<string, Stuff>
    {
        ["bush"] = Of(sounds, "hit-bush", "break-bush", ParticleShape.Leaf, Palette.Moss, Palette.Sage),
        ["tree"] = Of(sounds, "hit-wood", "tree-fall", ParticleShape.Leaf, Palette.Moss, Palette.Oak),
        ["wood"] = Of(sounds, "hit-wood", "break-wood", ParticleShape.Chip, Palette.Pine, Palette.Oak),
        ["rock"] = Of(sounds, "hit-rock", "break-rock", ParticleShape.Chip, Palette.Stone, Palette.Slate),
    };

    private static Stuff Of(GameSounds sounds, string hit, string destroy, ParticleShape shape, uint light, uint dark) => new(
        sounds.World(hit), sounds.World(destroy), sounds.World("hit-nothing"),
        Effect("Chips", Pieces(shape, light, 9, new(1.5f, 3))),
        Effect("Burst", Pieces(shape, light, 22, new(2.5f, 5)), Pieces(shape, dark, 14, new(2, 4.5f)), Dust));

    private static ParticleLook Pieces(ParticleShape shape, uint color, int count, Vector2 speed) => new()
    {
        Shape = shape, Color = color.ToColor(), EndColor = color.ToColor(), Burst = count, Duration = 0.1f, Speed = speed, Cone = 0.75f,
        Lifetime = new(0.45f, 0.8f), Size = new(0.16f, 0.32f), EndSize = 0.4f, Pull = new(0, -9, 0), Drag = 0.6f, Spin = 500, Spread = new(0.5f),
    };

    private static ParticleLook Dust => new()
    {
        Shape = ParticleShape.Soft, Color = Palette.Cream.ToColor().WithOpacity(0.6f), Burst = 12, Duration = 0.1f, Speed = new(0.6f, 1.6f), Cone = 1,
        Lifetime = new(0.5f, 0.9f), Size = new(0.5f, 0.9f), EndSize = 1.8f, Pull = new(0, 0.4f, 0), Drag = 2.5f, Spread = new(0.8f, 0.3f, 0.8f),
    };

    /// <summary>It waits until it has been brought to its place.</summary>
    private static Template Effect(string name, params ParticleLook[] looks) => new(name, effect =>
    {
        foreach (var (i, look) in looks.Index()) (i == 0 ? effect : effect.AddChild(name)).Add(new ParticleEmitter(look with { PlaysAtOnce = false }));
    });
}
