/*
 * Keeps the regrowth's start time and status between sessions, under the zone's StateKey.
 */
namespace GameModules.BreakableSystem;

[StoredAs("GameModules.BreakableSystem.RestoreStateSaveData")]
internal sealed class RestoreStateSaveData : RootSaveData
{
    /// <summary>0 while nothing grows back.</summary>
    public long StartedAtTicks;

    public RestoreStatus Status;
}
