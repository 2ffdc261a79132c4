using System.Net;

namespace FableroSpace;

/// <summary>Asks the server of the reports for its clock.</summary>
internal sealed class FableroServerManager(World world, Addresses addresses, HttpDoor door, INetwork standIn)
{
    public const int NoTime = -1;

    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(3);

    /// <summary>Seconds since 1970, or <see cref="NoTime"/>.</summary>
    public async Task<int> GetServerTime()
    {
        if (addresses.TimeHost == "") return await standIn.GetServerTime();
        var asking = door.Send(new($"{addresses.TimeHost}/info") { Bearer = addresses.Token, Patience = Patience });
        if (world.Scenes.IsInStep) asking.Wait(); // without a window, minutes of play would pass meanwhile
        var answer = await asking;
        return answer.Status == (int)HttpStatusCode.OK ? ReportJson.TryRead<FableroServerTime>(answer.Body)?.ts_int ?? NoTime : NoTime;
    }

    private sealed record FableroServerTime(int ts_int = NoTime);
}
