/*
 * Ties a field's stored name to its reflection handle and shape.
 */
using System.Reflection;

namespace Kestrum.Modules.Saves;

internal sealed record RecordField(string Name, FieldInfo Info, RecordShape Shape);
