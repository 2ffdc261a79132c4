using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One or more lines. It wraps at spaces, and grows smaller when it still does not fit.</summary>
public sealed class Text : Graphic
{
    private const float LineHeight = 0.95f, Smallest = 0.6f, Step = 0.94f;
    private const int UsualLength = 16;

    private readonly List<(Range Letters, float Width)> _lines = new(1);
    private readonly List<char> _written = [];
    private string? _value = ""; // none while what was written has not been asked for as a string
    private string? _said; // in its place, if the interface has other words for it
    private List<(int Start, Color? Color)>? _colors;
    private float _size;

    public string Value
    {
        get => _value ??= new(Authored);
        set
        {
            _colors = null;
            var isNew = !Authored.SequenceEqual(value);
            _value = value;
            if (!isNew) return;
            _said = null;
            Resize();
        }
    }

    /// <summary>What is read on the screen.</summary>
    public string Said => _said ?? Value;

    public TextStyle Style
    {
        get;
        set
        {
            var isResized = field.Size != value.Size;
            field = value;
            if (isResized) Resize();
        }
    }

    public int Lines { get; init; } = 1;

    /// <summary>0 starts at the left, 0.5 is centred, 1 ends at the right.</summary>
    public float Align { get; set; } = 0.5f;

    /// <summary>The share of its letters that is seen, for a text that writes itself.</summary>
    public float Written { get; set; } = 1;

    private ReadOnlySpan<char> Authored => _value != null ? _value : CollectionsMarshal.AsSpan(_written);

    private ReadOnlySpan<char> Letters => _said != null ? _said : Authored;

    /// <summary>For what changes all the time, like a count: <c>text.Write($"{left} of {all}")</c> leaves no garbage.</summary>
    public void Write(Wording wording)
    {
        _colors = null;
        if (Authored.SequenceEqual(wording.Letters)) return;
        _value = _said = null;
        _written.Clear();
        _written.EnsureCapacity(UsualLength);
        _written.AddRange(wording.Letters);
        Resize();
    }

    /// <summary>For authored words with <see cref="ColorTags"/>. <see cref="Value"/> takes everything literally, as a typed name needs it.</summary>
    public void SetTagged(string tagged)
    {
        List<(int, Color?)> colors = [];
        Value = ColorTags.Read(tagged, colors);
        _colors = colors;
    }

    protected internal override Vector2 Measure(float room) => Break(room);

    protected internal override void Fit(Vector2 room) => Break(room.X + 1);

    protected internal override void Paint(Brush brush, Rect box)
    {
        var y = box.Middle.Y - (_lines.Count - 1) * _size * LineHeight / 2;
        var left = Written >= 1 ? int.MaxValue : (int)(Letters.Length * Written);
        foreach (var (letters, width) in _lines)
        {
            var (start, length) = letters.GetOffsetAndLength(Letters.Length);
            var x = box.X + (box.Width - width) * Align;
            PaintLine(brush, start, start + Math.Clamp(left, 0, length), x, y);
            left -= length;
            y += _size * LineHeight;
        }
    }

    private void PaintLine(Brush brush, int start, int end, float x, float y)
    {
        Color? color = null;
        for (var i = 0; i < _colors?.Count && _colors[i].Start < end; i++)
        {
            var change = _colors[i];
            if (change.Start > start)
            {
                brush.Text(Letters[start..change.Start], x, y, StyleIn(color));
                x += Width(start, change.Start);
                start = change.Start;
            }
            color = change.Color;
        }
        brush.Text(Letters[start..end], x, y, StyleIn(color));
    }

    private TextStyle StyleIn(Color? color)
    {
        var style = (color is { } own ? Style.In(own) : Style) with { Size = _size };
        if (Color == Color.White) return style;
        return style with { Top = Multiply(style.Top, Color), Bottom = Multiply(style.Bottom, Color), Edge = style.Edge.WithOpacity(style.Edge.A * Color.A) };
    }

    private static Color Multiply(Color one, Color other) => (Vector4)one * (Vector4)other;

    private Vector2 Break(float room)
    {
        if (_value is { Length: > 0 } && _said == null && _colors == null) _said = World.Interface.Reword?.Invoke(_value);
        for (_size = Style.Size; ; _size *= Step)
        {
            var width = BreakLines(room);
            if (width <= room + 0.5f && _lines.Count <= Lines || _size < Style.Size * Smallest)
                return new(MathF.Min(width, room), _lines.Count * _size * LineHeight);
        }
    }

    private float BreakLines(float room)
    {
        _lines.Clear();
        var start = 0;
        var widest = 0f;
        while (start < Letters.Length)
        {
            var end = Letters[start..].IndexOf('\n') is >= 0 and var stop ? start + stop : Letters.Length;
            while (Lines > 1 && Width(start, end) > room && Letters[start..end].LastIndexOf(' ') is > 0 and var space) end = start + space;
            var width = Width(start, end);
            widest = MathF.Max(widest, width);
            _lines.Add((start..end, width));
            start = end + 1;
        }
        return widest;
    }

    private float Width(int start, int end) => World.Interface.Font.Measure(Letters[start..end], _size);
}
