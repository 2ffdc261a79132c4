namespace FableroSpace;

/// <summary>One report.</summary>
public sealed record FableroSendEventJson(int level, int stage, string context, string app_ver, string device_id, string placement);
