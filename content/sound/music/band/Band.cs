namespace Content.Sounds;

/// <summary>
/// Plays the pieces of a scene while they are heard: struck notes come from the shelf, tunes are sung anew each time. It chooses who
/// takes his turn, lets the birds have the word between two pieces, and allocates nothing.
/// </summary>
internal sealed class Band : IPerformance
{
    /// <summary>Then there is a longer silence.</summary>
    public const int PiecesInARow = 3;

    private const int MostRinging = 96;
    private const int Pause = 4, Taste = 20; // seconds between two pieces, and after which one counts as heard
    private const float Level = 0.105f, Quickness = 0.0015f, Firmness = 0.35f; // how loud it plays, and how soon and how far it corrects that

    private readonly Verse[][] _pieces;
    private readonly int _quiet;
    private readonly Sample[] _shelf;
    private readonly Programme _programme;
    private readonly Reverb _room;
    private readonly Bus _bus = new();
    private readonly Ringing[] _ringing = new Ringing[MostRinging];
    private readonly Dictionary<Musician, Singer> _singers = [];
    private readonly Line?[] _lines;
    private readonly int[] _cursors;
    private Verse[] _piece = [];
    private int _round, _verse, _at, _rest, _untilHeard, _ringingNow;
    private float _power = Level * Level;

    public Band(Repertoire repertoire, Sample[] shelf, Programme programme)
    {
        _pieces = repertoire.Pieces;
        _quiet = repertoire.Quiet;
        _room = new Reverb(repertoire.Echo);
        _shelf = shelf;
        _programme = programme;
        var all = _pieces.SelectMany(piece => piece).ToArray();
        _lines = new Line?[all.Max(verse => verse.Lines.Length)];
        _cursors = new int[_lines.Length];
        foreach (var line in all.SelectMany(verse => verse.Lines).SelectMany(lines => lines))
            if (line.Musician.Sings != null) _singers.TryAdd(line.Musician, new Singer(line.Musician));
    }

    public void Begin()
    {
        _ringingNow = 0;
        BeginPiece();
    }

    public void Play(Span<float> stereo)
    {
        _bus.Clear(stereo.Length / 2);
        if (_rest > 0 && (_rest -= _bus.Length) <= 0) BeginPiece();
        if (_rest <= 0) Read();
        foreach (var (_, singer) in _singers) singer.Play(_bus);
        for (var i = _ringingNow - 1; i >= 0; i--)
        {
            _ringing[i].Play(_bus);
            if (_ringing[i].IsOver) _ringing[i] = _ringing[--_ringingNow];
        }
        _bus.Pour(stereo, _room);
        Balance(stereo);
    }

    private void BeginPiece()
    {
        _piece = _pieces[Programme.PieceAt(_programme.Heard, _pieces.Length)];
        _round = _programme.Heard / _pieces.Length;
        _rest = 0;
        _untilHeard = Taste * Sound.Rate;
        BeginVerse(0);
    }

    private void BeginVerse(int verse)
    {
        _verse = verse;
        _at = 0;
        var lines = Now.Lines;
        Array.Clear(_lines);
        Array.Clear(_cursors);
        for (var i = 0; i < lines.Length; i++)
            if (lines[i] is [var only] && IsThere(only)) _lines[i] = only;
        for (var i = 0; i < lines.Length; i++)
            if (lines[i].Length > 1) _lines[i] = Choose(lines[i]);
    }

    /// <summary>The first bars and the last ones keep their place.</summary>
    private Verse Now
    {
        get
        {
            var between = _piece.Length - 2;
            return _piece[_verse == 0 || _verse > between ? _verse : 1 + (_verse - 1 + _round) % between];
        }
    }

    private bool IsThere(Line line) => line.Musician.Joins <= _programme.Awake;

    /// <summary>Those who are there and have nothing else to play take turns.</summary>
    private Line? Choose(Line[] lines)
    {
        var free = 0;
        foreach (var line in lines)
            if (IsFree(line)) free++;
        var turn = free == 0 ? 0 : _round % free;
        foreach (var line in lines)
            if (IsFree(line) && turn-- == 0) return line;
        return null;
    }

    private bool IsFree(Line line)
    {
        foreach (var other in _lines)
            if (other?.Musician == line.Musician) return false;
        return IsThere(line);
    }

    /// <summary>Begins the notes that fall into this block.</summary>
    private void Read()
    {
        var end = _at + _bus.Length;
        for (var i = 0; i < _lines.Length; i++)
        {
            if (_lines[i] is not { } line) continue;
            for (; _cursors[i] < line.Onsets.Length && line.Onsets[_cursors[i]].At < end; _cursors[i]++)
                Begin(line, line.Onsets[_cursors[i]], Math.Max(line.Onsets[_cursors[i]].At - _at, 0));
        }
        _at = end;
        if (_untilHeard > 0 && (_untilHeard -= _bus.Length) <= 0) _programme.Heard++;
        if (_at < Now.Length) return;
        if (_verse + 1 < _piece.Length) BeginVerse(_verse + 1);
        else _rest = Sound.Rate * (_programme.Heard % PiecesInARow == 0 ? _quiet : Pause);
    }

    private void Begin(Line line, Onset onset, int wait)
    {
        if (line.Musician.Sings != null) _singers[line.Musician].Begin(onset, wait);
        else if (_ringingNow < MostRinging) _ringing[_ringingNow++] = new(line, _shelf[onset.Sample], onset, wait);
    }

    /// <summary>A single guitar is to be heard as well as the whole band, so it slowly plays up. Nothing is squashed by that.</summary>
    private void Balance(Span<float> stereo)
    {
        var power = 0f;
        foreach (var sample in stereo) power += sample * sample;
        power /= _bus.Length;
        if (power > _power * 0.02f) _power += (power - _power) * Quickness;
        var gain = MathF.Pow(Level * Level / _power, Firmness);
        foreach (ref var sample in stereo) sample *= gain;
    }
}
