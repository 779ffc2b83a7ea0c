using System.Globalization;

/// <summary>Parsed command line.</summary>
public sealed record Options
{
    public const string Known = "Options: --out FILE, --size 1280x720, --data DIR, --quality low|medium|high|ultra, --seed N, --debug.";

    public string Verb { get; private init; } = "";
    public string Name { get; private init; } = "";

    /// <summary>Arguments after the command.</summary>
    public IReadOnlyList<string> Arguments { get; private init; } = [];

    /// <summary>Width and height of the window in pixels. Null: default.</summary>
    public (int Width, int Height)? Size { get; private init; }

    /// <summary>Output file of a picture.</summary>
    public string? Out { get; private init; }

    /// <summary>Folder for all data of the program. Null: default.</summary>
    public string? Data { get; init; }

    /// <summary>Graphics quality. Null: chosen by a measurement.</summary>
    public Quality? Quality { get; private init; }

    /// <summary>Random seed of benchmarks.</summary>
    public int Seed { get; private init; } = 1;

    /// <summary>True: the debug panel is available.</summary>
    public bool IsDebug { get; private init; }

    public static Options Read(string[] args)
    {
        var options = new Options();
        var words = new List<string>();
        for (int i = 0; i < args.Length; i++)
        {
            if (!args[i].StartsWith("--", StringComparison.Ordinal))
            {
                words.Add(args[i]);
                continue;
            }
            if (args[i] == "--help")
                return new Options { Verb = "help" };
            if (args[i] == "--debug")
            {
                options = options with { IsDebug = true };
                continue;
            }
            options = options.With(args[i], args.ElementAtOrDefault(++i) ?? "");
        }
        return options with { Verb = words.ElementAtOrDefault(0) ?? "", Name = words.ElementAtOrDefault(1) ?? "", Arguments = [.. words.Skip(2)] };
    }

    private Options With(string option, string value) => option switch
    {
        "--out" or "--data" or "--quality" or "--seed" or "--size" when value.Length == 0 => throw new UsageException($"{option} needs a value. {Known}"),
        "--out" => this with { Out = value },
        "--data" => this with { Data = value },
        "--quality" => this with { Quality = Engine.Render.Quality.Find(value) ?? throw new UsageException($"\"{value}\" is no quality. Known are: low, medium, high, ultra.") },
        "--seed" => this with { Seed = int.TryParse(value, CultureInfo.InvariantCulture, out int seed) ? seed : throw new UsageException($"\"{value}\" is no number.") },
        "--size" when value.Split('x') is [string width, string height]
            && int.TryParse(width, CultureInfo.InvariantCulture, out int w) && int.TryParse(height, CultureInfo.InvariantCulture, out int h)
            && w is >= 64 and <= 8192 && h is >= 64 and <= 8192 => this with { Size = (w, h) },
        "--size" => throw new UsageException($"\"{value}\" is no size. Write it like 1280x720."),
        _ => throw new UsageException($"There is no option {option}. {Known}"),
    };
}
