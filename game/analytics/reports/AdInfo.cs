namespace FableroSpace;

/// <summary>What whoever shows a video tells about it.</summary>
public sealed record AdInfo(string NetworkName, Waterfall Waterfall)
{
    public string NetworkPlacement { get; init; } = "";
    public string Placement { get; init; } = "";
    public string CreativeIdentifier { get; init; } = "";
    public string AdUnitIdentifier { get; init; } = "";

    /// <summary>-1 where it is not known.</summary>
    public double Revenue { get; init; }
}

/// <summary>The networks that were asked for a video, one after the other. Latencies are milliseconds.</summary>
public sealed record Waterfall(string Name, long Latency, params NetworkResponse[] Responses);

public sealed record NetworkResponse(string NetworkName, string LoadState, long Latency = 0, string ErrorCode = "", string ErrorMessage = "");
