using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Engine.Tests.Render;

/// <summary>Some graphics drivers accept invalid code. The reference compiler does not.</summary>
public sealed partial class ShaderTests
{
    private const string Compiler = "glslangValidator";

    [InstalledFact(Compiler)]
    public void Every_shader_passes_the_strict_compiler_with_each_combination_of_its_switches()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        try
        {
            foreach ((string name, string text) in FindShaders())
            {
                foreach ((int index, string head) in Switches(text).Index())
                    File.WriteAllText(Path.Combine(folder.FullName, $"{name}-{index}.{(text.Contains("gl_Position") ? "vert" : "frag")}"), text.Contains("#version") ? text : $"#version 330 core\n{head}{text}");
            }
            string[] files = [.. folder.GetFiles().Select(file => file.FullName)];
            Assert.True(files.Length > 50, "Most shaders were not found.");

            using Process process = Process.Start(new ProcessStartInfo(Compiler, files) { RedirectStandardOutput = true })!;
            string output = process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            Assert.True(process.ExitCode == 0, string.Join('\n', output.Split('\n').Where(line => line.StartsWith("ERROR")).Take(20)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Shaders are static texts of the engine's classes.</summary>
    private static IEnumerable<(string Name, string Text)> FindShaders() =>
        from type in typeof(Game).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where field.FieldType == typeof(string)
        let text = (string?)field.GetValue(null)
        where text?.Contains("void main(") == true
        select ($"{type.Name}.{field.Name}", text);

    /// <summary>Returns the definitions for each combination of the names that a shader tests.</summary>
    private static IEnumerable<string> Switches(string text)
    {
        string[] names = [.. SwitchName().Matches(text).Select(match => match.Groups[1].Value).Distinct()];
        int[] reads = text.Contains("SHADOW_READS") ? [0, 1, 2, 4] : [0];
        return from read in reads
               from chosen in Enumerable.Range(0, 1 << names.Length)
               select $"#define SHADOW_READS {read}\n" + string.Concat(names.Where((_, index) => (chosen >> index & 1) != 0).Select(name => $"#define {name}\n"));
    }

    [GeneratedRegex(@"#ifdef (\w+)")]
    private static partial Regex SwitchName();

    /// <summary>A test that is skipped where a program is missing.</summary>
    private sealed class InstalledFactAttribute : FactAttribute
    {
        public InstalledFactAttribute(string program)
        {
            string[] folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator);
            if (!folders.Any(folder => File.Exists(Path.Combine(folder, program)) || File.Exists(Path.Combine(folder, program + ".exe"))))
                Skip = $"{program} is not installed.";
        }
    }
}
