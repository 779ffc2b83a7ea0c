/// <summary>What the program can be asked for. Without a verb it plays.</summary>
public static class CommandLine
{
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
                default:
                    throw new UsageException($"There is no \"{options.Verb}\". Known are: check, watch, scenes, picture NAME, bench NAME; without a verb the game starts.");
            }
        }
        catch (FolderInUseException)
        {
            Console.Error.WriteLine("The game is already running.");
            return 2;
        }
        catch (Exception exception) when (exception is UsageException or IOException)
        {
            Console.Error.WriteLine(exception.Message);
            return 2;
        }
    }
}
