using System.Text.Json;
using System.Text.Json.Serialization;

namespace FableroSpace;

/// <summary>What other parties would be told about the game. Nobody asks for it yet; it is kept as it came.</summary>
public sealed class FableroGameSettings
{
    public int notification_level_show;

    [JsonExtensionData] public Dictionary<string, JsonElement> others = [];
}
