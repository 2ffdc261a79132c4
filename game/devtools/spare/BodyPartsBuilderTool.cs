using static Engine.Tree;

namespace GameCore.UI.BodyPartsBuilder;

/// <summary>
/// Puts a jumping jack together from pictures: each hangs at a joint, which an author may move while the picture stays where it
/// is. It sits on an object of its own, which goes when the figure is done.
/// </summary>
public sealed class BodyPartsBuilderTool : Component
{
    private readonly List<BodyPartRuntimeReference> _runtimeParts = [];

    /// <summary>From the back to the front. Each is called like its sprite.</summary>
    public required IReadOnlyList<Sprite?> Parts { get; init; }

    /// <summary>Where the figure is built. Without one it stands beside the tool.</summary>
    public SceneObject? Parent { get; init; }

    public IReadOnlyList<BodyPartPivotPreset> Presets { get; set; } = DefaultPresets();
    public IReadOnlyList<BodyPartRuntimeReference> RuntimeParts => _runtimeParts;

    public string SelectedPart { get; set; } = "";
    public bool EditMode { get; set; }
    public Vector2 CopiedPivotPos { get; private set; }

    /// <summary>The last click that has hit the selected part, in pixels of the window.</summary>
    public Vector2? LastClick { get; private set; }

    private BodyPartRuntimeReference? Selected => FindReference(SelectedPart);

    public void InitializeDefaultPresets() => Presets = DefaultPresets();

    /// <summary>Adds to what is there.</summary>
    public void Build()
    {
        foreach (var sprite in Parts.OfType<Sprite>())
        {
            var image = Box().Named($"{sprite.Name} (IMG)").Size(sprite.Width, sprite.Height).With(new Image { Sprite = sprite });
            var pivot = Box(image).Named($"{sprite.Name} (PIVOD)").Size(0, 0);
            (Parent ?? Object.Parent!).Add(pivot);
            _runtimeParts.Add(new(sprite.Name, pivot.Rectangle, image.Rectangle, new(sprite.Width, sprite.Height)));
            ApplyPreset(sprite.Name);
        }
    }

    public void Clear()
    {
        foreach (var part in _runtimeParts.Where(part => part.PivotRoot.IsAlive()))
        {
            part.PivotRoot.Object.Active = false; // its end comes only with the frame's
            part.PivotRoot.Object.Destroy();
        }
        _runtimeParts.Clear();
    }

    public void Rebuild()
    {
        Clear();
        Build();
    }

    public BodyPartRuntimeReference? FindReference(string partName) => partName == "" ? null : _runtimeParts.Find(part => part.PartName == partName);

    public BodyPartPivotPreset? GetPreset(string partName) => Presets.FirstOrDefault(preset => preset.PartName == partName);

    public void ApplyPreset(string partName)
    {
        if (GetPreset(partName) is not { } preset || FindReference(partName) is not { } part) return;
        var offset = part.SpriteSize * (preset.NormalizedOffset - new Vector2(0.5f));
        part.ImageRect.Position = -offset;
        part.PivotRoot.Position = offset;
        preset.PivotLocalPosition = offset;
    }

    public void SetPivotPosition(string partName, Vector2 localPosition)
    {
        if (FindReference(partName) is not { } part || !part.ImageRect.IsAlive()) return;
        var seenAt = part.ImageRect.Object.Position;
        part.PivotRoot.Position = localPosition;
        part.ImageRect.Position = part.PivotRoot.Object.ToLocal(seenAt).AsVector2();
        GetPreset(partName)?.PivotLocalPosition = localPosition;
    }

    public void CenterPivot() => SetPivotPosition(SelectedPart, Vector2.Zero);

    public void CopyPivot() => CopiedPivotPos = Selected?.PivotRoot.Position ?? CopiedPivotPos;

    public void PastePivot() => SetPivotPosition(SelectedPart, CopiedPivotPos);

    public void MirrorPivot()
    {
        if (Selected is { } part) SetPivotPosition(SelectedPart, part.PivotRoot.Position * new Vector2(-1, 1));
    }

    /// <summary>Puts the joint of the selected part under a point of the window, if that lies on the part.</summary>
    public void ApplyPivotFromClick(Vector2 pixel)
    {
        if (Selected is not { PivotRoot.Parent: { } figure } part || !part.ImageRect.IsAlive()) return;
        figure.Rebuild();
        var fromMiddle = Vector2.Abs(part.ImageRect.FromWindow(pixel));
        if (Vector2.GreaterThanAny(fromMiddle, part.SpriteSize / 2)) return;
        LastClick = pixel;
        var fromJoint = figure.FromWindow(pixel) - part.PivotRoot.Object.LocalPosition.AsVector2();
        SetPivotPosition(SelectedPart, part.PivotRoot.Position + fromJoint);
    }

    /// <summary>The figure stays.</summary>
    public void FinalizeAndRemove()
    {
        SelectedPart = "";
        EditMode = false;
        CopiedPivotPos = Vector2.Zero;
        _runtimeParts.Clear();
        Object.Destroy();
    }

    private static BodyPartPivotPreset[] DefaultPresets() =>
    [
        new("Head", new(0.5f, 0)),
        new("Body", new(0.5f, 0.5f)),
        new("LeftArm", new(0.8f, 1)),
        new("RightArm", new(0.2f, 1)),
        new("LeftLeg", new(0.5f, 1)),
        new("RightLeg", new(0.5f, 1)),
    ];
}
