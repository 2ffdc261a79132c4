using System.Reflection;
using Content.Art.Horses;
using Content.Art.People;

namespace Content.Checks;

/// <summary>Whether some figure answers to each cue. One that is given to the wrong figure is an error while the game runs.</summary>
internal static class CueChecks
{
    public static void Run(Faults faults)
    {
        HashSet<Cue> known = [.. PersonMoves.Layers.SelectMany(static layer => layer.Cues), .. HorseMoves.Layer.Cues];
        foreach (var field in typeof(Cues).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (!known.Contains((Cue)field.GetValue(null)!)) faults.Add("Cues.cs", $"no figure knows {field.Name}");
    }
}
