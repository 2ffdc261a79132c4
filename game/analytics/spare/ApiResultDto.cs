using System.Text.Json.Serialization;

namespace Brisko.PrivacyAPI.Dto;

/// <summary>What every answer of a privacy service begins with.</summary>
internal record ApiResultDto
{
    [JsonPropertyOrder(-1)] public bool Success { get; set; }
    [JsonPropertyOrder(-1)] public string ErrorMessage { get; set; } = "";
}
