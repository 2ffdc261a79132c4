namespace GameModules.ResourceSpending;

/// <summary>For scenes whose areas are paid in sequences.</summary>
internal sealed class SpendAreaInitializer : Component
{
    public void Initialize()
    {
        foreach (var area in Object.All<SpendArea>()) area.Initialize();
        foreach (var sequence in Object.All<SpendAreaSequence>()) sequence.Initialize();
    }
}
