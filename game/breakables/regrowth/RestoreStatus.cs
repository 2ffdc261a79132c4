/*
 * Names the steps of a regrowth, stored so that a later session can continue.
 */
namespace GameModules.BreakableSystem;

[StoredAs("GameModules.BreakableSystem.RestoreStatus")]
internal enum RestoreStatus
{
    /// <summary>Nothing to grow back.</summary>
    ForestFull = 0,
    Started = 1,
    Finished = 2,
    FinishedEarly = 3,
}
