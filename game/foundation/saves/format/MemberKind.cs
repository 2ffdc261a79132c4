namespace Kestrum.Modules.Saves;

/// <summary>How the definition of a class announces the value of a member.</summary>
internal enum MemberKind : byte { Primitive = 0, Text = 1, CoreClass = 3, GameClass = 4, TextArray = 6, PrimitiveArray = 7 }
