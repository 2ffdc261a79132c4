/// <summary>
/// Checks that kept texts become usable window shapes: too small a size is raised to 640 by 360, an
/// unusable text gives 1280 by 720, and each result survives being written and read again.
/// </summary>
public class WindowShapeTests
{
    [Theory]
    [InlineData("900 600 FullScreen", 900, 600, WindowMode.FullScreen)]
    [InlineData("40 -20 Plain", 640, 360, WindowMode.Plain)]
    [InlineData("900 600 7", 1280, 720, WindowMode.Plain)]
    [InlineData("wide", 1280, 720, WindowMode.Plain)]
    [InlineData(null, 1280, 720, WindowMode.Plain)]
    public void Whatever_was_kept_opens_a_window_that_can_be_used(string? kept, int width, int height, WindowMode mode)
    {
        var shape = WindowShape.Read(kept);
        Assert.Equal(new(width, height, mode), shape);
        Assert.Equal(shape, WindowShape.Read(shape.ToString()));
    }
}
