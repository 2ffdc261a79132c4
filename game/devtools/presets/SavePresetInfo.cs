/*
 * Couples a manifest row with the catalog it was listed from.
 */
namespace Kestrum.Modules.Saves;

public sealed record SavePresetInfo(SavePresetKey Key, string Title, string File, bool Gzip);
