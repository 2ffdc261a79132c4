/*
 * Carries the values of one report. ReportJson writes public fields under their C# names, so
 * renaming one here also renames its JSON key.
 */
namespace FableroSpace;

/// <summary>One report, as its reader names the members.</summary>
public sealed class FableroSendEventJson
{
    public int level;
    public int stage;
    public string context = "";
    public string app_ver = "";
    public string device = "";
    public string device_id = "";
    public string device_idfa = "";
    public string device_os = "";
    public string source = "";
    public string campaign = "";
    public string creative = "";
    public string tracker = "";
    public string external_device_id = "";
    public string source_app_id = "";
    public string placement = "";
    public string ad_network = "";
    public string network_placement_id = "";
    public double revenue;
    /// <summary>
    /// Stays true unless the code that fills the report sets it to false.
    /// </summary>
    public bool batch_mode = true;
}
