/// <summary>Shows the <see cref="SafeArea"/> with three panels: above it, on it and below it.</summary>
internal sealed class SafeAreaVisualizer(Rectangle topPanel, Rectangle safeAreaPanel, Rectangle bottomPanel) : Component, IFrameStep
{
    void IFrameStep.FrameStep(float seconds)
    {
        var margins = SafeArea.MarginsAround(Object);
        Object.Rectangle.Padding = margins;
        safeAreaPanel.Object.Full();
        Cover(topPanel, side: 1, margins.Y);
        Cover(bottomPanel, side: -1, margins.W);
    }

    private static void Cover(Rectangle panel, int side, float height)
    {
        (panel.Width, panel.Height) = (Rectangle.Fill, height);
        panel.Anchor = new(0.5f, side > 0 ? 1 : 0);
        panel.Position = new(0, side * height);
    }
}
