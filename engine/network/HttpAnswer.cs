namespace Engine;

/// <param name="Status">0 when nobody has answered.</param>
/// <param name="Error">Why it has failed, in words that may be logged. Null after success.</param>
public sealed record HttpAnswer(int Status, string Body, string? Error)
{
    public bool IsSuccess => Error == null;

    internal static HttpAnswer None(string why) => new(0, "", why);
}
