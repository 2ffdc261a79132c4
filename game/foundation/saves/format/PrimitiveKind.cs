namespace Kestrum.Modules.Saves;

/// <summary>The numbers of the primitive types that records hold.</summary>
internal enum PrimitiveKind : byte { None = 0, Boolean = 1, Int32 = 8, Int64 = 9, Single = 11, DateTime = 13 }
