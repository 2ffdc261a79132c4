using Content.Art.Horses;

public class CoatTests
{
    /// <summary>Seen from afar, a small patch would take the colour of the hole beside it, and a horse would wear black specks.</summary>
    [Fact]
    public void A_sheet_has_no_holes_between_what_is_laid_on_it()
    {
        var sheet = new Sheet();
        sheet.Lay(new Skin().Ball(Part.Fur, default, 0.5f).Ball(Part.Fur, new(2, 0, 0), 0.01f), "Balls");
        sheet.Finish(new Clay());
        var inside = sheet.Texels.Index().Where(static one => one.Index / Sheet.Size is > 0 and < Sheet.Size - 1);
        Assert.DoesNotContain(inside, static one => one.Item.Ring == 0);
    }
}
