using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Tests;

/// <summary>Each folder of game/ names only itself and earlier folders. Source paths decide, because namespaces do not follow folders.</summary>
public sealed class FolderOrderTests
{
    /// <summary>Earliest first. Folders in one string may name each other.</summary>
    private static readonly string[] s_order = ["core", "save", "app", "battle weapons skills", "town", "tutorials", "services", "content", "unused", "debug"];

    /// <summary>Exceptions: types of later folders that a folder may name.</summary>
    private static readonly Dictionary<string, string[]> s_exceptions = new()
    {
        ["save"] = ["AudioEvent", "EnemyBaseData", "EnemyData", "ISceneLoader", "TutorialCollection"],
        ["app"] = ["EnemyData", "MapTiler", "WaveData"],
        ["town"] = ["AdManager", "ICloudAuth", "ICloudStorageAutoSaver", "Window_ChooseSavedGame"],
        ["services"] = ["ClipBattlefield"],
    };

    private static readonly string[] s_startUp = ["app/bindings/", "app/Player.cs", "app/loading/InitManager"];

    private static readonly string s_game = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../game"));

    [Fact]
    public void Every_folder_names_only_itself_and_earlier_folders()
    {
        SourceFile[] files = [.. Directory.GetDirectories(s_game).Where(folder => Path.GetFileName(folder) is not ("bin" or "obj"))
            .SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories)).AsParallel().Select(SourceFile.Read)];
        Assert.All(files, file => Assert.True(file.Layer >= 0, $"game/{file.Path} lies in a folder that {nameof(s_order)} lacks."));

        ILookup<string, SourceFile> declarations = files.SelectMany(file => file.Root.DescendantNodes().OfType<BaseTypeDeclarationSyntax>()
            .Where(type => type.Parent is not TypeDeclarationSyntax).Select(type => (type.Identifier.Text, file))).ToLookup(type => type.Text, type => type.file);
        // An extension method is called without its class. Names that other methods have too are left out, also those of .NET's reflection and mathematics.
        HashSet<string> namesOfDotNet = [.. typeof(Type).GetMethods().Concat(typeof(MathF).GetMethods()).Select(method => method.Name)];
        ILookup<string, SourceFile> extensions = files.SelectMany(file => file.Root.DescendantNodes().OfType<MethodDeclarationSyntax>().Select(method => (method, file)))
            .GroupBy(pair => pair.method.Identifier.Text).Where(group => group.All(pair => IsExtension(pair.method)) && !namesOfDotNet.Contains(group.Key))
            .SelectMany(group => group).ToLookup(pair => pair.method.Identifier.Text, pair => pair.file);
        HashSet<(int, string)> properties = [.. files.SelectMany(file => file.Root.DescendantNodes().OfType<PropertyDeclarationSyntax>()
            .Select(property => (file.Layer, property.Identifier.Text)))];

        var later = (from file in files.AsParallel().AsOrdered()
                     where !s_startUp.Any(file.Path.StartsWith)
                     from name in file.Root.DescendantNodes().OfType<SimpleNameSyntax>()
                     let type = name.Identifier.Text
                     let home = (IsCalled(name) ? extensions : declarations)[type].MinBy(home => home.Layer)
                     where home?.Layer > file.Layer && (IsCalled(name) || IsType(name, properties.Contains((file.Layer, type))))
                     where type != nameof(AnalyticsEvents) && !(home.Folder == "content" && file.BuildsWindow)
                     select (file.Folder, Type: type, Text: $"game/{file.Path}:{name.GetLocation().GetLineSpan().StartLinePosition.Line + 1} names {type} of game/{home.Path}")).ToArray();
        var exceptions = s_exceptions.SelectMany(pair => pair.Value.Select(type => (pair.Key, type))).ToHashSet();
        string[] breaches = [.. later.Where(found => !exceptions.Contains((found.Folder, found.Type))).Select(found => found.Text)];
        Assert.True(breaches.Length == 0, $"""
            An earlier folder names a type of a later one:
            {string.Join('\n', breaches)}
            Take content from a catalogue row or an authored property, or move what both folders need into the earlier one.
            Only a window's own file, with its static Template or Build, may name content. If the call has to be, add the type to {nameof(s_exceptions)} in tests/{nameof(FolderOrderTests)}.cs. The order: {string.Join(" < ", s_order)}.
            """);
        string unused = string.Join(", ", exceptions.Except(later.Select(found => (found.Folder, found.Type))));
        Assert.True(unused.Length == 0, $"Remove from {nameof(s_exceptions)}, since nothing needs them any more: {unused}");
    }

    private static bool IsExtension(MethodDeclarationSyntax method) => method.ParameterList.Parameters is [{ } first, ..] && first.Modifiers.Any(SyntaxKind.ThisKeyword);

    /// <summary>True for the method's name in <c>target.Method()</c> and <c>target?.Method()</c>.</summary>
    private static bool IsCalled(SimpleNameSyntax name) => name.Parent is MemberBindingExpressionSyntax { Parent: InvocationExpressionSyntax }
        || (name.Parent is MemberAccessExpressionSyntax { Parent: InvocationExpressionSyntax } access && access.Name == name);

    /// <param name="isProperty">True if a property has the same name. Before a dot, the name then means the property.</param>
    private static bool IsType(SimpleNameSyntax name, bool isProperty) => SyntaxFacts.IsInNamespaceOrTypeContext(name)
        || (!isProperty && (name.Parent is ConstantPatternSyntax || (name.Parent is MemberAccessExpressionSyntax access && access.Expression == name)));

    /// <param name="Path">Path relative to game/.</param>
    /// <param name="BuildsWindow">True if the file builds the object tree of a window, which may name content.</param>
    private sealed record SourceFile(string Path, string Folder, int Layer, SyntaxNode Root, bool BuildsWindow)
    {
        public static SourceFile Read(string file)
        {
            string path = System.IO.Path.GetRelativePath(s_game, file).Replace('\\', '/'), folder = path.Split('/')[0], text = File.ReadAllText(file);
            return new SourceFile(path, folder, Array.FindIndex(s_order, layer => layer.Split(' ').Contains(folder)),
                CSharpSyntaxTree.ParseText(text).GetRoot(), Regex.IsMatch(text, @"static (Template \w+ =>|\w+ Build\()"));
        }
    }
}
