/*
 * Turns the text file of a scene into a Scenery in a single pass. Read hands each line, without
 * its comment, to Line, which picks out missions, a time span and a scale wherever they stand and
 * then goes by the first word left. Settings and ground are tried first, then places, lanes,
 * rides, rows and marks; any other word counts as a piece. Order matters in the file: levels come
 * before what stands on them, lanes before the rides that use them, and a place before its
 * indented lines.
 */
using Content.Tables;

namespace Content.Scenes;

/// <summary>Reads the text file of a scene. How such a file is written is told at the top of ranch.txt.</summary>
public sealed class SceneryFile
{
    private const float Trodden = 1.8f; // metres across: where one stands often, no grass grows

    private readonly Scenery _scene;
    /// <summary>
    /// The words of each lane, not yet read as numbers: they are turned and moved only for the ride
    /// that names the lane.
    /// </summary>
    private readonly Dictionary<string, List<string>> _lanes = [];
    /// <summary>
    /// Set by Read before each line, for error messages and for the rides and marks that remember
    /// their origin.
    /// </summary>
    private string _where = "";

    private SceneryFile(string name) => _scene = new(name);

    /// <summary>What the plan of a scene is called, without the ending.</summary>
    public static string NameOf(LevelEnum scene) => scene.ToString().ToLowerInvariant();

    public static Scenery Read(string name)
    {
        var file = new SceneryFile(name);
        using var reader = new StreamReader(Texts.Open($"{name}.txt"));
        for (var number = 1; reader.ReadLine() is { } line; number++)
        {
            file._where = $"{name}.txt, line {number}";
            try
            {
                var before = file._scene.Things.Count;
                file.Line(line.Split('#')[0]);
                // A line adds things of one piece only, so its last thing speaks for all of them.
                // TryAdd keeps the earliest mention.
                if (file._scene.Things.Count > before) file._scene.Mentions.TryAdd(file._scene.Things[^1].Piece, file._where);
            }
            catch (Exception e) when (e is FormatException or ArgumentException or KeyNotFoundException)
            {
                // Missing words end up here as well, since reaching past the end of a list throws
                // an ArgumentException of some kind. So do a lane named twice and an indented line
                // before the first place.
                throw new FormatException($"{file._where}: {e.Message}");
            }
        }
        return file._scene;
    }

    private void Line(string line)
    {
        var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).ToList();
        if (words.Count == 0) return;
        // Missions, span and scale are taken out before the other words are read by position. A
        // word that is no known mission stays among them.
        var missions = words.Select(MissionTable.Find).OfType<Mission>().ToArray();
        words.RemoveAll(word => MissionTable.Find(word) != null);
        During? during = Take(words, word => word.Contains("..")) is { } ends ? Between(ends) : null;
        var scale = Take(words, word => word[0] == '*') is { } factor ? Number(factor[1..]) : 1;
        // An indented line belongs to the latest place, and its numbers are seen from there. Any
        // other line gets a nameless place at the origin, unturned, so that its numbers hold for
        // the scene itself.
        var place = char.IsWhiteSpace(line[0]) ? _scene.Places[^1] : new("", 0, 0, 0, 0, 0);
        var verb = words[0];
        var rest = words[1..];
        if (TrySetting(verb, rest) || TryGround(verb, rest, place)) return;
        switch (verb)
        {
            case "place": AddPlace(rest); break;
            // A lane may be made of earlier lanes. A name not known yet stays as a word and fails
            // only when a ride reads it as a number.
            case "lane": _lanes.Add(rest[0], WithLanes(rest[1..])); break;
            case "ride": _scene.Rides.Add(new(rest[0], rest[1], Corners(WithLanes(rest[2..]), place), _where)); break;
            case "row": AddRow(rest[0], Number(rest[1]), Corners(rest[2..], place), during ?? During.Always); break;
            case "wakes": _scene.Waking.Add(place, Number(rest[0])); break;
            case "bare": _scene.Bare.Add((Pair(rest, 0), Pair(rest, 2))); break;
            case "strew": _scene.Strewn.Add(new(rest[0], (int)Number(rest[1]), Pair(rest, 2), Pair(rest, 4))); break;
            case var _ when MarkKinds.ByWord.TryGetValue(verb, out var kind):
                var spot = Corners(rest[..2], place)[0];
                AddMark(new(kind, place, spot.X, spot.Y, during ?? During.Always, string.Join(' ', rest[2..]), missions) { Where = _where, Y = Height(spot) });
                break;
            default: // a piece; the content check names it if the kit has none of that name
                // Without a span of its own, a thing is there from the start until the first
                // mission in its line is done, or for good if there is none.
                var cleared = missions.FirstOrDefault();
                AddThings(new(verb, 0, 0, place.Yaw, scale, during ?? new(0, cleared?.Number ?? int.MaxValue), place, cleared), rest);
                break;
        }
    }

    /// <summary>What holds for the whole scene.</summary>
    private bool TrySetting(string verb, List<string> rest)
    {
        switch (verb)
        {
            // These corners are kept in the order written, whereas Relief sorts those of a level.
            case "bounds": (_scene.Low, _scene.High) = (Pair(rest, 0), Pair(rest, 2)); break;
            case "start": _scene.Start = Pair(rest, 0); break;
            case "sleeps": _scene.Sleeping = (Pair(rest, 0), Pair(rest, 2)); break;
            case "air": _scene.Air = rest[0]; break;
            case "weeds": _scene.Weeds = rest[0]; break;
            case "level":
                // Heights are worked out as each thing or place is read, so a later level would
                // leave the earlier ones at their old height.
                if (_scene.Things.Count + _scene.Places.Count > 0) throw new FormatException("levels come before all that stands on them");
                _scene.Relief.Add(Number(rest[0]), Pair(rest, 1), Pair(rest, 3));
                break;
            case "plain": _scene.Plain = Number(rest[0]); break;
            case "tone": _scene.Tone = Number(rest[0]); break;
            case "trees": _scene.Trees = [.. rest]; break;
            default: return false;
        }
        return true;
    }

    /// <summary>A path, a stream or a yard.</summary>
    private bool TryGround(string verb, List<string> rest, Place place)
    {
        // A path gives its width before its corners. A yard names its ground instead and has the
        // width 0.
        if (IsGround(verb)) _scene.Strokes.Add(new(verb, Number(rest[0]), Corners(rest[1..], place)));
        else if (verb == "yard" && IsGround(rest[0])) _scene.Strokes.Add(new(rest[0], 0, Corners(rest[1..], place)) { IsYard = true });
        else return false;
        return true;
    }

    private void AddPlace(List<string> words)
    {
        // The order is name, x, z, yaw and size, the last as one word: 4x6 is 4 wide and 6 deep.
        var (at, size) = (Pair(words, 1), Pair([.. words[4].Split('x')], 0));
        _scene.Places.Add(new(words[0], at.X, at.Y, Number(words[3]), size.X, size.Y) { Y = Height(at) });
    }

    /// <summary>Copies of a thing, with commas between them: each has its x and z, and may be turned further.</summary>
    private void AddThings(Thing model, List<string> words)
    {
        foreach (var one in string.Join(' ', words).Split(','))
        {
            var numbers = one.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var at = Corners([.. numbers[..2]], model.Place!)[0];
            // The turn is added to that of the place: at a place with yaw 90, "3 4 15" gives a
            // thing with yaw 105.
            var turn = numbers.Length > 2 ? Number(numbers[2]) : 0;
            _scene.Things.Add(model with { X = at.X, Y = Height(at), Z = at.Y, Yaw = model.Yaw + turn });
        }
    }

    private float Height(Vector2 spot) => _scene.Relief.Height(spot);

    private static bool IsGround(string word) => word is "earth" or "sand" or "water" or Paving.Lawn || Paving.Kinds.Contains(word);

    /// <summary>A price stands for each of its missions, from when it is opened until it is paid.</summary>
    private void AddMark(Mark mark)
    {
        // Mission names have left the words by now, so any text still with a price is taken for a
        // misspelt one. A price for mission 12 that mission 9 opens gets a mark from 9 to 12,
        // whatever span was written.
        if (mark.Kind != MarkKind.Pay) _scene.Marks.Add(mark);
        else if (mark.What != "" || mark.Missions.Length == 0) throw new KeyNotFoundException($"there is no mission \"{mark.What}\"");
        else _scene.Marks.AddRange(mark.Missions.Select(price => mark with { During = new(price.Opener?.Number ?? 0, price.Number), Missions = [price] }));
        // A stroke with a single corner, added once for the mark however many prices it stands
        // for.
        if (mark.IsPainted) _scene.Strokes.Add(new("earth", Trodden, [mark.At]));
    }

    /// <summary>Fences and the like: pieces of one length along a line, a little stretched so that the last one ends where it should.</summary>
    private void AddRow(string piece, float length, Vector2[] corners, During during)
    {
        for (var i = 0; i + 1 < corners.Length; i++)
        {
            var along = corners[i + 1] - corners[i];
            // For 10 metres and a piece of 3, this makes 3 pieces stretched by 10 / 3 / 3, about
            // 1.11. A stretch of line shorter than half a piece still gets one.
            var count = Math.Max(1, (int)MathF.Round(along.Length() / length));
            // Turns the piece's own x axis along the line, in the same sense as Corners turns: a
            // line toward positive z gives -90.
            var yaw = MathF.Atan2(-along.Y, along.X) * 180 / MathF.PI;
            var stretch = along.Length() / count / length;
            for (var k = 0; k < count; k++)
            {
                // Things are placed by their middle, so three pieces lie at a sixth, a half and
                // five sixths of the way.
                var middle = corners[i] + along * (k + 0.5f) / count;
                _scene.Things.Add(new(piece, middle.X, middle.Y, yaw, stretch, during) { Y = Height(middle) });
            }
        }
    }

    /// <summary>Puts the numbers of each lane in the place of its name.</summary>
    private List<string> WithLanes(List<string> words) => [.. words.SelectMany(word => _lanes.GetValueOrDefault(word) ?? [word])];

    /// <summary>Pairs of x and z, as seen from a place.</summary>
    private static Vector2[] Corners(List<string> words, Place place)
    {
        if (words.Count % 2 != 0) throw new FormatException($"the x {words[^1]} lacks its z");
        var (sin, cos) = MathF.SinCos(place.Yaw * MathF.PI / 180);
        var corners = new Vector2[words.Count / 2];
        for (var i = 0; i < corners.Length; i++)
        {
            var (x, z) = (Number(words[2 * i]), Number(words[2 * i + 1]));
            // Turned by the yaw, then moved to the place. At (10, 5) with yaw 90, sin is 1 and cos
            // 0, so the pair 2 3 becomes (10 + 3, 5 - 2) = (13, 3).
            corners[i] = new(place.X + cos * x + sin * z, place.Z - sin * x + cos * z);
        }
        return corners;
    }

    private static string? Take(List<string> words, Predicate<string> wanted)
    {
        // The word found is also removed from the caller's list, so that those after it move up.
        // Null means there was none, and the caller falls back to its default.
        var word = words.Find(wanted);
        if (word != null) words.Remove(word);
        return word;
    }

    private static During Between(string text)
    {
        // An open end has no limit: "..b" runs from 0 to the number of b, and "a.." from that of a
        // to int.MaxValue.
        static int Number(string name, int without) => name == "" ? without
            : MissionTable.Named(name).Number;
        var ends = text.Split("..");
        return new(Number(ends[0], 0), Number(ends[1], int.MaxValue));
    }

    private static Vector2 Pair(List<string> words, int first) => new(Number(words[first]), Number(words[first + 1]));

    /// <summary>
    /// A word that is no number throws a FormatException, to which Read adds the file and the line.
    /// </summary>
    private static float Number(string word) => float.Parse(word);
}
