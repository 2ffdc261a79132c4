namespace FableroSpace;

/// <summary>Switches of the configuration. What it lacks keeps these values.</summary>
public sealed class FableroGameInternals
{
    public bool gdpr_enabled;

    /// <summary>Counts the time that is played while nobody can be reached.</summary>
    public bool offline_time_enabled;

    public bool banner_enabled = true;
    public bool interstitial_enabled = true;
    public bool rewarded_enabled = true;
    public bool notification_enabled = true;
    public bool ad_events_enabled = true;
}
