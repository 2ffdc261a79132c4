namespace FableroSpace;

/// <summary>Reports exceptions, but not each of a flood, and none of the first seconds.</summary>
internal sealed class FableroDebug(FableroManager manager, Log log)
{
    private const double Pause = 5;

    private double _reportedAt;

    internal void Report(Exception error, string scene, double now)
    {
        if (!manager.IsReporting || now - _reportedAt <= Pause) return;
        _reportedAt = now;
        try
        {
            var context = new FableroEngineException(scene, $"{error.GetType().Name}: {error.Message}", error.StackTrace ?? "");
            manager.SendEvent("exception", ReportJson.Write(context));
        }
        catch (Exception failure) { log.Info(failure.Message); } // as an error it would come back here
    }

    private sealed record FableroEngineException(string scene, string exception, string stackTrace);
}
