using System.Numerics;

namespace Engine;

/// <summary>One or more lines. It wraps at spaces, and grows smaller when it still does not fit.</summary>
public sealed class Text : Graphic
{
    private const float LineHeight = 0.95f, Smallest = 0.6f, Step = 0.94f;

    private readonly List<(Range Letters, float Width)> _lines = [];
    private List<(int Start, Color? Color)>? _colors;
    private float _size;

    public string Value
    {
        get;
        set
        {
            _colors = null;
            if (field == value) return;
            field = value;
            Resize();
        }
    } = "";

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
        var (y, left) = (box.Middle.Y - (_lines.Count - 1) * _size * LineHeight / 2, Written >= 1 ? int.MaxValue : (int)(Value.Length * Written));
        foreach (var (letters, width) in _lines)
        {
            var (start, length) = letters.GetOffsetAndLength(Value.Length);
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
                brush.Text(Value.AsSpan(start..change.Start), x, y, StyleIn(color));
                x += Width(start, change.Start);
                start = change.Start;
            }
            color = change.Color;
        }
        brush.Text(Value.AsSpan(start..end), x, y, StyleIn(color));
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
        var (start, widest) = (0, 0f);
        while (start < Value.Length)
        {
            var end = Value.IndexOf('\n', start) is >= 0 and var stop ? stop : Value.Length;
            while (Lines > 1 && Width(start, end) > room && Value.LastIndexOf(' ', end - 1, end - 1 - start) is > 0 and var space) end = space;
            var width = Width(start, end);
            widest = MathF.Max(widest, width);
            _lines.Add((start..end, width));
            start = end + 1;
        }
        return widest;
    }

    private float Width(int start, int end) => World.Interface.Font.Measure(Value.AsSpan(start, end - start), _size);
}
