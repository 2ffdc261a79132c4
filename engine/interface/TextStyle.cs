namespace Engine;

/// <summary>How a text looks. The size is the height of a line in units; capitals are about half as high.</summary>
public readonly record struct TextStyle(float Size, Color Top, Color Bottom, Color Edge = default, float Outline = 0, float Drop = 0)
{
    public TextStyle(float size, Color color) : this(size, color, color) { }

    public TextStyle In(Color color) => this with { Top = color, Bottom = color };
}
