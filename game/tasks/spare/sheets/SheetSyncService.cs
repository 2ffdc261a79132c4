/*
 * Moves JSON between a record and a sheet's tab through one shared Send, which settles the tab,
 * builds the URL and passes the request to the door. Upload posts the serialized payload; download
 * gets the body and deserializes it. The checks on preset, tab and base URL throw before anything
 * is sent.
 */
using System.Text.Json;

namespace GameCore.Gameplay.Tasks;

/// <summary>Puts a record into a tab of a sheet, or fetches one from there. Whatever goes wrong fails the task.</summary>
internal sealed class SheetSyncService(HttpDoor door)
{
    /// <summary>
    /// The serializer skips public fields unless told otherwise.
    /// </summary>
    private static readonly JsonSerializerOptions Json = new() { IncludeFields = true };

    public async Task UploadAsync<T>(SheetPreset? preset, T payload, string? tabOverride = null) =>
        await Send(preset, "upload", tabOverride, JsonSerializer.Serialize(payload, Json));

    public async Task<T?> DownloadAsync<T>(SheetPreset? preset, string? tabOverride = null) =>
        JsonSerializer.Deserialize<T>(await Send(preset, "download", tabOverride, json: null), Json);

    private static string ResolveTab([NotNull] SheetPreset? preset, string? tabOverride)
    {
        if (preset == null) throw new InvalidOperationException("SheetPreset is null.");
        var tab = (string.IsNullOrWhiteSpace(tabOverride) ? preset.DefaultTab : tabOverride) ?? "";
        // An empty AllowedTabs permits every tab, just as AllowAnyTab does. A blank override falls
        // back to DefaultTab, which is checked like any other: if only "A" is listed, a default of
        // "B" throws.
        var isAllowed = preset.AllowAnyTab || preset.AllowedTabs.Count == 0 || preset.AllowedTabs.Contains(tab);
        return isAllowed ? tab : throw new InvalidOperationException($"Tab '{tab}' is not allowed for preset '{preset.Name}'.");
    }

    /// <summary>
    /// A base that already has a query is continued with an ampersand: "x?k=1" with upload and "My
    /// Tab" gives "x?k=1&amp;op=upload&amp;tab=My%20Tab".
    /// </summary>
    private static string BuildUrl(string? baseUrl, string op, string tab) => string.IsNullOrWhiteSpace(baseUrl)
        ? throw new InvalidOperationException("Preset BaseUrl is empty.")
        : $"{baseUrl}{(baseUrl.Contains('?') ? '&' : '?')}op={op}&tab={Uri.EscapeDataString(tab)}";

    private static string BuildError(HttpAnswer answer, string url) => $"HTTP {answer.Status} | {answer.Error}\nURL: {url}\nBody: {answer.Body}";

    private static string Masked(string baseUrl) => HttpDoor.WithoutSecrets(baseUrl) + (baseUrl.Contains('?') ? "?***" : "");

    private async Task<string> Send(SheetPreset? preset, string op, string? tabOverride, string? json)
    {
        // Comes first because it rejects a null preset, which the next statement reads.
        var tab = ResolveTab(preset, tabOverride);
        var answer = await door.Send(new(BuildUrl(preset.BaseUrl, op, tab))
        {
            Method = json == null ? HttpMethod.Get : HttpMethod.Post,
            Json = json,
            Headers = { ["Accept"] = "application/json" },
        });
        // The message gets a URL rebuilt from the masked base, not the requested one; the kept
        // question mark makes op and tab join as before.
        return answer.IsSuccess ? answer.Body : throw new IOException(BuildError(answer, BuildUrl(Masked(preset.BaseUrl!), op, tab)));
    }
}
