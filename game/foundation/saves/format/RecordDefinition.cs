namespace Kestrum.Modules.Saves;

/// <summary>The definition of a class as it stands in a file.</summary>
internal sealed record RecordDefinition(RecordShape Of, string[] Members, RecordShape[] Types);
