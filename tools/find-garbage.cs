/*
 * Starts the benchmarks in a child process whose runtime writes its events to a trace in a
 * temporary folder, and reads that trace once the child has exited. Read gathers the sources of
 * one frame at a time and hands them on when the closing mark says that garbage was left. The top
 * level then counts the frames of each source.
 */
#:package Microsoft.Diagnostics.Tracing.TraceEvent@3.1.21
#:property PublishAot=false

// Runs benchmarks with every allocation traced, and lists who took memory in the frames that left garbage, the most frequent first.
// From the top folder, after a build: dotnet run tools/find-garbage.cs -- "the finished ranch"
using System.Diagnostics;
using System.Text.RegularExpressions;
using Microsoft.Diagnostics.Tracing;
using Microsoft.Diagnostics.Tracing.Etlx;
using Microsoft.Diagnostics.Tracing.Parsers.Clr;

const string Game = "app/bin/Release/net10.0/Willowbend.dll";
const string Events = "Microsoft-Windows-DotNETRuntime:0x3280018:5,FrameMarks:0xffffffff:5"; // allocations, and the names of types and methods
// The first is the ID of a mark; marks with other IDs close a frame without counting its sources.
const int FrameLeftGarbage = 2, CallersShown = 3;

var folder = Directory.CreateTempSubdirectory("garbage");
try
{
    var trace = Path.Combine(folder.FullName, "bench.nettrace");
    Record(trace, args);
    var sources = Read(trace).CountBy(source => source).OrderByDescending(source => source.Value);
    foreach (var (source, frames) in sources) Console.WriteLine($"{frames,6} {source}");
}
finally { folder.Delete(recursive: true); }

static void Record(string trace, string[] benchmarks)
{
    using var game = Process.Start(new ProcessStartInfo("dotnet", [Game, "--bench", .. benchmarks])
    {
        Environment =
        {
            ["DOTNET_EnableEventPipe"] = "1",
            ["DOTNET_EventPipeOutputStreaming"] = "1",
            ["DOTNET_EventPipeOutputPath"] = trace,
            ["DOTNET_EventPipeConfig"] = Events,
        },
    })!;
    game.WaitForExit();
}

// Each source once for each frame.
static IEnumerable<string> Read(string trace)
{
    using var log = new TraceLog(TraceLog.CreateFromEventPipeDataFile(trace));
    var (types, inFrame, thread) = (new Dictionary<ulong, string>(), new HashSet<string>(), -1);
    foreach (var one in log.Events)
    {
        // An allocation brings only the ID of its type. The names come in these events, and an ID
        // that has no name yet shows as ?.
        if (one is GCBulkTypeTraceData named)
            for (var i = 0; i < named.Count; i++) types[named.Values(i).TypeID] = named.Values(i).TypeName;
        // Only the thread that set the latest mark counts, so what is allocated before the first
        // mark is passed over.
        if (one is GCSampledObjectAllocationTraceData taken && one.ThreadID == thread)
            inFrame.Add($"{Shorten(types.GetValueOrDefault(taken.TypeID, "?"))} in {string.Join(" < ", Callers(one).Take(CallersShown))}");
        if (one.ProviderName != "FrameMarks") continue;
        if ((int)one.ID == FrameLeftGarbage)
            foreach (var source in inFrame) yield return source;
        inFrame.Clear();
        thread = one.ThreadID;
    }
}

static IEnumerable<string> Callers(TraceEvent allocation)
{
    // Walks outward from the allocation, past frames without a name or in System, so that code
    // which called into the platform is named instead. Engine.World.Step(int32) would become
    // World.Step.
    for (var call = allocation.CallStack(); call != null; call = call.Caller)
        if (call.CodeAddress.FullMethodName is { Length: > 0 } method && !method.StartsWith("System."))
            yield return string.Join('.', Regex.Replace(method, @"\[.*?\]|\(.*", "").Split('.').TakeLast(2));
}

// System.Collections.Generic.List`1[System.String] becomes List[String].
static string Shorten(string type) => Regex.Replace(type, @"(\w+\.)+|`\d", "");
