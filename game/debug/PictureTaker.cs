public static class PictureTaker
{
    private const float FrameLength = 1 / 60f;

    /// <summary>Saves a picture of each view of a scene, or of those whose names contain the given text.</summary>
    /// <returns>False if an error was logged.</returns>
    public static bool Take(DeveloperScene developerScene, Options options)
    {
        bool isSound = true;
        string file = options.Out ?? $"{options.Name}.png";
        foreach (View view in developerScene.Views.Where(view => options.Arguments.Count == 0 || options.Arguments.Any(view.Name.Contains)))
        {
            // A new game for each view, so that no view affects the next.
            using WindowGame game = Player.OpenWindow(options);
            game.Log.Written += (level, _) => isSound &= level != LogLevel.Error;
            game.Random.State = 1;          // for reproducible pictures
            game.Visuals.Settings.Quality ??= Quality.High;
            game.Scenes.Load(developerScene.Template);
            game.DrawFrame(FrameLength);
            view.Arrange?.Invoke();
            for (float time = 0; time < view.Seconds && view.Moment?.Invoke() != true; time += FrameLength)
                game.SkipFrame(FrameLength);
            game.DrawFrame(0);

            string name = view.Name.Length == 0 ? file
                : Path.Combine(Path.GetDirectoryName(file) ?? "", $"{Path.GetFileNameWithoutExtension(file)}-{view.Name}{Path.GetExtension(file)}");
            game.SavePicture(name);
            Console.WriteLine(name);
        }
        return isSound;
    }
}
