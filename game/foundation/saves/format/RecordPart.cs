namespace Kestrum.Modules.Saves;

/// <summary>The parts of a stored record. Each begins with its number.</summary>
internal enum RecordPart : byte
{
    Header = 0, ObjectAgain = 1, CoreObject = 4, GameObject = 5, Text = 6, Array = 7, Reference = 9, Nothing = 10, End = 11,
    Library = 12, Nothings = 13, ManyNothings = 14, PrimitiveArray = 15, ObjectArray = 16, TextArray = 17,
}
