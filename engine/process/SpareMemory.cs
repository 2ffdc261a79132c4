namespace Engine;

/// <summary>Play leaves no garbage, so no collection comes by itself. Whoever has finished with much memory asks for one.</summary>
public static class SpareMemory
{
    /// <summary>Hands all that is unused back to the system. Every thread stands still meanwhile, for as long as a few frames take.</summary>
    public static void GiveBack() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
}
