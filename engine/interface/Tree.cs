namespace Engine;

/// <summary>The short words with which the objects of a screen are written down as a tree. Here places read from the top left corner.</summary>
public static class Tree
{
    extension(SceneObject one)
    {
        public Rectangle Rectangle => one.Find<Rectangle>() ?? one.Add(new Rectangle());

        public SceneObject Named(string name)
        {
            one.Name = name;
            return one;
        }

        public SceneObject Size(float width, float height)
        {
            (one.Rectangle.Width, one.Rectangle.Height) = (width, height);
            return one;
        }

        /// <summary>As wide as there is room, as high as its content.</summary>
        public SceneObject Wide() => one.Size(Rectangle.Fill, Rectangle.Fit);

        /// <summary>Takes all the room there is.</summary>
        public SceneObject Full() => one.Size(Rectangle.Fill, Rectangle.Fill);

        public SceneObject Pad(float all) => one.Pad(all, all, all, all);

        public SceneObject Pad(float left, float top, float right, float bottom)
        {
            one.Rectangle.Padding = new(left, top, right, bottom);
            return one;
        }

        /// <summary>Where in its parent's free room it stands: 0, 0 is the top left corner, 1, 1 the bottom right one; then moved right and down.</summary>
        public SceneObject At(float across, float down, float x = 0, float y = 0)
        {
            one.Rectangle.Anchor = new(across, 1 - down);
            one.Rectangle.Position = new(x, -y);
            return one;
        }

        /// <summary>Where smaller children stand across a row (0 top, 1 bottom) or a column (0 left, 1 right).</summary>
        public SceneObject Aligned(float align)
        {
            if (one.Find<Row>() is { } row) row.Align = 1 - align;
            if (one.Find<Column>() is { } column) column.Align = align;
            return one;
        }

        /// <summary>Clockwise.</summary>
        public SceneObject Turn(float degrees)
        {
            one.LocalRotation = Angles.Turn(0, 0, -degrees);
            return one;
        }

        /// <summary>Painted behind its children.</summary>
        public SceneObject On(Action<Brush, Rect> skin) => one.With(new Look(skin));

        public SceneObject With(params ReadOnlySpan<Component> components)
        {
            foreach (var component in components) one.Add(component);
            return one;
        }

        public SceneObject Holding(params ReadOnlySpan<SceneObject> children)
        {
            foreach (var child in children) one.Add(child);
            return one;
        }

        public SceneObject Comes(Movement movement, float delay = 0) => one.With(new Arrival(movement, delay));

        public SceneObject Swings(Movement movement) => one.With(new Swing(movement));

        /// <summary>Hidden until somebody switches it on.</summary>
        public SceneObject Off()
        {
            one.Active = false;
            return one;
        }
    }

    /// <summary>A box whose children lie over one another, each where its anchor says.</summary>
    public static SceneObject Box(params ReadOnlySpan<SceneObject> children) => Make("Box", null, children);

    public static SceneObject Row(float gap, params ReadOnlySpan<SceneObject> children) => Make("Row", new Row { Gap = gap }, children);

    public static SceneObject Column(float gap, params ReadOnlySpan<SceneObject> children) => Make("Column", new Column { Gap = gap }, children);

    public static SceneObject Grid(int columns, float gap, params ReadOnlySpan<SceneObject> children) =>
        Make("Grid", new Grid { Columns = columns, Gap = gap }, children);

    public static SceneObject Label(string text, TextStyle style, int lines = 1, float align = 0) =>
        Make("Text", null, []).With(new Text { Value = text, Style = style, Lines = lines, Align = align });

    public static SceneObject Picture(Sprite sprite, float size) => Make(sprite.Name, null, []).Size(size, size).With(new Image { Sprite = sprite });

    private static SceneObject Make(string name, Layout? layout, ReadOnlySpan<SceneObject> children)
    {
        var one = new SceneObject(name);
        one.Add(new Rectangle());
        if (layout != null) one.Add(layout);
        return one.Holding(children);
    }
}
