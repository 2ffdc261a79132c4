namespace GameCore.Gameplay.AI;

public sealed record CustomerStylesData(params IReadOnlyList<CustomerStyleData> Presets)
{
    public CustomerStyleData? GetRandomPreset(Random chance) => Presets.GetRandom(chance);
}
