using Content.Art.Effects;
using Content.Sounds;

namespace Content.Templates;

/// <summary>What a thing is made of: how it sounds under the axe, and what flies off it.</summary>
public sealed record Stuff(AudioData Hit, AudioData Destroy, AudioData Fail, Template Chips, Template Burst)
{
    public static IReadOnlyDictionary<string, Stuff> All(GameSounds sounds, EffectArt effects)
    {
        return new Dictionary<string, Stuff>
        {
            ["bush"] = Of("hit-bush", "break-bush", "leaves"),
            ["tree"] = Of("hit-wood", "tree-fall", "leaves"),
            ["wood"] = Of("hit-wood", "break-wood", "wood"),
            ["rock"] = Of("hit-rock", "break-rock", "stone"),
            ["straw"] = Of("hit-bush", "break-bush", "straw"),

            ["gate"] = Of("hit-gate", "break-gate", "ivy"),
            ["slag"] = Of("hit-slag", "break-slag", "slag"),
            ["roses"] = Of("hit-roses", "break-roses", "petals"),
            ["twigs"] = Of("hit-twigs", "break-twigs", "twigs"),
            ["hive"] = Of("hit-hive", "break-hive", "honey"),
            ["marble"] = Of("hit-marble", "break-marble", "marble"),
            ["reeds"] = Of("hit-reeds", "break-reeds", "reeds"),
            ["stall"] = Of("hit-stall", "break-stall", "cloth"),
            ["brick"] = Of("hit-brick", "break-brick", "brick"),
            ["stump"] = Of("hit-stump", "break-stump", "bark"),
            ["planks"] = Of("hit-planks", "break-planks", "planks"),
            ["pillar"] = Of("hit-pillar", "break-pillar", "limestone"),
            ["statue"] = Of("hit-statue", "break-statue", "statue"),
            ["pottery"] = Of("hit-pottery", "break-pottery", "glaze"),
            ["crystal"] = Of("hit-crystal", "break-crystal", "crystal"),
            ["ribbon"] = Of("snip", "ribbon-cut", "ribbon"),
        };

        Stuff Of(string hit, string destroy, string pieces) => new(sounds.World(hit), sounds.World(destroy), sounds.World("hit-nothing"),
            effects[$"hit_{pieces}"], new($"burst_{pieces}", burst =>
            {
                effects[$"burst_{pieces}"].Build(burst);
                effects["poof"].Build(burst);
            }));
    }
}
