/*
 * Data that tells how the age question went: one sealed record for each step, with the shared
 * fields in BaseAgeGateInfoDto. System.Text.Json writes lower orders first, so the -2 puts the
 * shared fields ahead of a record's own, which have the default order 0.
 */
using System.Text.Json.Serialization;

namespace Brisko.PrivacyAPI.Dto;

/// <summary>What every record about age and consent begins with.</summary>
internal record BaseAgeGateInfoDto
{
    [JsonPropertyOrder(-2)] public string EventId { get; set; } = "";
    [JsonPropertyOrder(-2)] public string UserId { get; set; } = "";
    [JsonPropertyOrder(-2)] public long ClientTs { get; set; }
    [JsonPropertyOrder(-2)] public string ConsentFlowType { get; set; } = "";
    [JsonPropertyOrder(-2)] public string GameVersion { get; set; } = "";
    [JsonPropertyOrder(-2)] public string SdkVersion { get; set; } = "";
    [JsonPropertyOrder(-2)] public ushort SendAttemptNumber { get; set; }
    [JsonPropertyOrder(-2)] public Dictionary<string, string> AdditionnalData { get; set; } = [];
}

internal sealed record AgeGateInitDto : BaseAgeGateInfoDto
{
    public bool Status { get; set; }
}

internal sealed record AgeGateShownDto : BaseAgeGateInfoDto;

internal sealed record AgeGateResultDto : BaseAgeGateInfoDto
{
    /// <summary>
    /// Null when no age is given, which keeps that apart from an age of 0.
    /// </summary>
    public ushort? Age { get; set; }
    public bool IsMajor { get; set; }
}

internal sealed record AgeGateStatusDto : BaseAgeGateInfoDto
{
    public AgeGateStatusEnumDto Status { get; set; }
}

/// <summary>
/// Counting starts at 1, so a Status that nobody set is 0 and matches none of these names.
/// </summary>
internal enum AgeGateStatusEnumDto { Needed = 1, OutsideOfEU = 2, NoAgeGate = 3, OldUser = 4 }
