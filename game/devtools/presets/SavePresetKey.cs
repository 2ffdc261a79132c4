/*
 * Names a preset by source and id together, since both catalogs may use the same id.
 */
namespace Kestrum.Modules.Saves;

public enum SavePresetSource { BuiltIn, User }

public readonly record struct SavePresetKey(SavePresetSource Source, string Id)
{
    public override string ToString() => $"{Source}:{Id}";
}
