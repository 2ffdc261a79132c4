namespace Content.Sounds;

/// <summary>The pieces of a scene, written out for all musicians.</summary>
/// <param name="echo">Seconds that their room rings.</param>
/// <param name="quiet">Seconds in which now and then only birds and brook are heard.</param>
public sealed class Repertoire(double echo, int quiet, params Song[] songs)
{
    private readonly Shelf _shelf = new();

    internal double Echo => echo;
    internal int Quiet => quiet;

    internal Verse[][] Pieces => field ??= [.. songs.Select(song => song.Write(_shelf))];

    /// <summary>Every note that somebody strikes.</summary>
    internal Sample[] MakeNotes() => Pieces.Length > 0 ? _shelf.Make() : [];
}
