/// <summary>What the program can be asked for. Without a verb it plays.</summary>
public static class CommandLine
{
    private const string Usage = """
        Without a command the game starts. Commands for developers:
          scenes [NAME]          shows the developer scenes
          picture NAME [VIEW]    saves pictures of a developer scene
          bench NAME             runs a benchmark
          icon --out FILE        draws the icon that Windows shows for the program
        """;

    public static int Run(string[] args)
    {
        try
        {
            var options = Options.Read(args);
            switch (options.Verb)
            {
                case "":
                    return Player.Play(options);
                case "scenes":
                    SceneBrowser.Open(options);
                    return 0;
                case "picture":
                    return PictureTaker.Take(DeveloperScenes.Find(options.Name), options) ? 0 : 1;
                case "bench":
                    Benchmarks.Find(options.Name).Run(options);
                    return 0;
                case "icon":
                    File.WriteAllBytes(options.Out ?? "duskmere.ico", IconFile.Encode(TitlePicture.WindowIcon));
                    return 0;
                case "help":
                    Console.WriteLine($"{Usage}\n{Options.Known}");
                    return 0;
                default:
                    throw new UsageException($"There is no \"{options.Verb}\".\n{Usage}");
            }
        }
        catch (Exception exception) when (exception is UsageException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(exception.Message);
            return 2;
        }
        catch (DllNotFoundException exception)
        {
            Terminal.ShowFatal($"A file of the game or a library of the system is missing: {exception.Message}");
            return 2;
        }
    }
}
