namespace Core.Income;

/// <summary>The short form of numbers with at most <paramref name="MaxLength"/> digits; <paramref name="Size"/> of them are told by the letter.</summary>
internal readonly record struct FormatData(int MaxLength, string Key, int Size, int Fractional);
