namespace Brisko.PrivacyAPI.Dto;

/// <summary>The paths at which a privacy service takes these records. The game has none, so nobody sends them.</summary>
internal static class PrivacyApiRoutes
{
    public const string AgeGateRoute = "age-gate/1.1.0";
    public const string DataRequestRoute = "data-request/1.1.0";
    public const string PrivacySettingsRoute = "privacy-settings/1.0.0";
}
