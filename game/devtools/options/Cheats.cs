namespace Kestrum.DeveloperUtilities;

/// <summary>What cheats have changed so far. It outlives scenes and restarts, so that it can be applied anew.</summary>
internal sealed class Cheats
{
    public float SpeedDelta { get; set; }
    public bool IsDamageX10Active { get; set; }
}
