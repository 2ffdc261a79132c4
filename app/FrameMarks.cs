using System.Diagnostics.Tracing;

/// <summary>Tells a trace of a benchmark which of its frames count. <c>tools/find-garbage.cs</c> reads them.</summary>
[EventSource(Name = "FrameMarks")]
internal sealed class FrameMarks : EventSource
{
    public static FrameMarks Log { get; } = new();

    [Event(1)]
    public void FrameBegins() => WriteEvent(1);

    [Event(2)]
    public void FrameLeftGarbage() => WriteEvent(2);
}
