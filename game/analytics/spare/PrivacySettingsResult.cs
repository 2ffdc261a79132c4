/*
 * Data of a privacy service's answer: where the player is, which kind of consent applies and
 * whether the game may be played there. Success and ErrorMessage come from ApiResultDto.
 */
namespace Brisko.PrivacyAPI.Dto;

/// <summary>What the player's country asks for.</summary>
internal sealed record PrivacySettingsResult : ApiResultDto
{
    public string DetectedCountry { get; set; } = "";
    public string DetectedRegion { get; set; } = "";
    public string DetectedCountryCode { get; set; } = "";
    public string DetectedRegionCode { get; set; } = "";
    public PrivacyTypeResult Type { get; set; }
    /// <summary>
    /// Null when the answer names no age limits, so check before reading them.
    /// </summary>
    public AgeGateConstraintResult? Constraint { get; set; }
    public bool GameIsAvailable { get; set; }
    public string UnavailableText { get; set; } = "";
    public DateTime Timestamp { get; set; }
}

internal sealed record AgeGateConstraintResult
{
    public int MinAgeToPlay { get; set; }
    public int AdultAge { get; set; }
}

/// <summary>
/// Has no name for 0, which is what Type holds until it is set.
/// </summary>
internal enum PrivacyTypeResult { None = 1, PrivacyAndConditionOfUse = 2, AgeGate = 3 }
