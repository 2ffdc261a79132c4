namespace GameModules.BreakableSystem;

/// <summary>What has become of the offer to let a zone grow back at once.</summary>
[StoredAs("GameModules.BreakableSystem.RestoreOfferSaveData")]
internal sealed class RestoreOfferSaveData : RootSaveData
{
    /// <summary>On the user's clock: when it was last taken or left. 0 if it never was.</summary>
    public long AnsweredAtTicks;
}
