using System.Reflection;

namespace Content;

/// <summary>What was chosen when the game was built. The properties stand in Content.csproj.</summary>
internal static class BuildSettings
{
    public static string AccessCode =>
        typeof(BuildSettings).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().SingleOrDefault(one => one.Key == nameof(AccessCode))?.Value ?? "";
}
