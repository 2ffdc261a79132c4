/*
 * Compiles the sources of game and content in memory, one after the other, and asks the compiler
 * which type stands behind each name in their folders. A use is upward if the type's folder comes
 * later in the documented list than the user's own. Upward uses are held against the table of
 * exceptions, and whatever does not match is printed and makes the exit code 1.
 */
#:package Microsoft.CodeAnalysis.CSharp@5.0.0
#:property PublishAot=false

// Holds the order of the folders as docs/services.md lists it: names each use of a folder further up, unless a table there allows it.
// From the top folder, after a build: dotnet run tools/folder-order.cs
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

const string Output = "content/bin/Release/net10.0";

var docs = File.ReadAllText("docs/services.md").Split("## The order of the folders")[1].ReplaceLineEndings("\n");
// A row becomes the same text that UsesIn makes of two folders, since both are compared as
// strings.
var allowed = Regex.Matches(docs, @"\| `(\w+)` \| `(\w+)` \|").Select(row => $"{row.Groups[1]} uses {row.Groups[2]}").ToArray();
var lists = Regex.Matches(docs, @"(^    [a-z ]+\n)+", RegexOptions.Multiline).Select(list => Regex.Matches(list.Value, @"\w+").Select(word => word.Value));
// Lists are paired by position: the first in the document is for game, the second for content.
var uses = new[] { "game", "content" }.Zip(lists).SelectMany(layer => UpwardIn(layer.First, [.. layer.Second])).ToArray();
// A row that no upward use needs any more is a fault, too, so the table cannot outlive the code.
string[] faults =
[
    .. uses.ExceptBy(allowed, use => use.Folders).Select(use => use.What).Distinct().Order(),
    .. allowed.Except(uses.Select(use => use.Folders)).Select(row => $"docs/services.md: {row} no more"),
];
foreach (var fault in faults) Console.WriteLine(fault);
return faults.Length == 0 ? 0 : 1;

static IEnumerable<(string Folders, string What)> UpwardIn(string layer, string[] order)
{
    var sources = Directory.GetDirectories(layer).Where(folder => Path.GetFileName(folder) is not ("bin" or "obj"))
        .SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories));
    // These are compiled so that names resolve, but no uses are looked for in them.
    var alone = Directory.GetFiles(layer, "*.cs").Concat(Directory.GetFiles($"{layer}/obj/Release", "*.GlobalUsings.g.cs", SearchOption.AllDirectories));
    var platform = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Where(file => !file.Contains("CodeAnalysis"));
    // The layer's own assembly stays out, or its types would exist both there and in the sources.
    var others = Directory.GetFiles(Output, "*.dll").Where(file => !Path.GetFileNameWithoutExtension(file).Equals(layer, StringComparison.OrdinalIgnoreCase));
    // Kept in an array because a semantic model is only given for the very trees that the
    // compilation holds.
    SyntaxTree[] files = [.. sources.Select(Parse)];
    var code = CSharpCompilation.Create(layer, files.Concat(alone.Select(Parse)),
        platform.Concat(others).DistinctBy(Path.GetFileName).Select(file => MetadataReference.CreateFromFile(file)));
    return files.AsParallel().SelectMany(file => UsesIn(file, code.GetSemanticModel(file)));

    IEnumerable<(string, string)> UsesIn(SyntaxTree file, SemanticModel model)
    {
        var from = FolderOf(file);
        foreach (var name in file.GetRoot().DescendantNodes().OfType<SimpleNameSyntax>())
        {
            var used = model.GetSymbolInfo(name).Symbol;
            // A method or property counts as a use of the type that declares it; a namespace has
            // none and is skipped below, as are types from referenced assemblies, which have no
            // source here.
            var type = used as INamedTypeSymbol ?? used?.ContainingType;
            if (type?.OriginalDefinition.DeclaringSyntaxReferences is not [var home, ..]) continue;
            var to = FolderOf(home.SyntaxTree);
            if (PlaceOf(to) > PlaceOf(from)) yield return ($"{from} uses {to}", $"{file.FilePath} uses {type.Name} of {to}");
        }
    }

    // What lies beside the folders may be used by all.
    int PlaceOf(string folder) => Array.IndexOf(order, folder) is >= 0 and var place ? place
        : folder.EndsWith(".cs") ? -1 : throw new InvalidDataException($"docs/services.md does not list {layer}/{folder}");
}

static SyntaxTree Parse(string file) => CSharpSyntaxTree.ParseText(File.ReadAllText(file), new(LanguageVersion.Preview), file);

static string FolderOf(SyntaxTree file) => file.FilePath.Split('/', '\\')[1];
