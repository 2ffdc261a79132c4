/*
 * Fills one cell for each parent and marks those the foal resembles. Setup tries the strict
 * likeness first and the faint one only if that finds nobody, then words the text to match.
 */
namespace GameCore.UI;

/// <summary>The parents of a new horse, and whom it takes after. Not there when they are not known.</summary>
public sealed class NewHorseFamilyUI : Component
{
    private HorseTexturePoolContainer _textures = null!;

    public required IReadOnlyList<HorseStableCellUI> Parents { get; init; }
    public required Text LikenessText { get; init; }

    public void Setup(HorseSaveData foal, IReadOnlyList<HorseSaveData> parents)
    {
        // Parents and cells must match in number: with two cells, a single known parent hides the
        // whole family.
        Object.Active = parents.Count == Parents.Count;
        if (!Object.Active) return;
        HorseSaveData[] alike = [.. parents.Where(parent => Likeness.TakesAfter(foal.Material, parent.Material, _textures.PatternTexturePool))];
        var words = alike.Length > 0 ? "Takes after" : "Has a touch of";
        if (alike.Length == 0) alike = [.. parents.Where(parent => Likeness.HasTouchOf(foal.Material, parent.Material))];
        foreach (var (cell, parent) in Parents.Zip(parents))
        {
            cell.Bind(parent);
            if (alike.Contains(parent)) cell.Select();
            else cell.Deselect();
        }
        // Exactly one match is named, as in "Takes after Bella"; otherwise it reads "both".
        LikenessText.Value = $"{words} {(alike is [var one] ? one.Personal.Name : "both")}";
    }

    [Inject]
    private void Construct(HorseTexturePoolContainer textures) => _textures = textures;
}
