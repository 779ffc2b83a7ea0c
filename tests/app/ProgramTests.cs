using System.Diagnostics;

namespace Tests.App;

/// <summary>The built program, started as a process of its own in a real window.</summary>
public sealed class ProgramTests
{
    [Fact]
    public void New_player_reaches_the_first_battle_and_closing_the_program_saves()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        try
        {
            using Process program = Start(folder.FullName);
            PreferencesFile? save = null;
            WaitUntil(program, () => HasBaseLanded(save = ReadSave(folder.FullName)));
            Close(program);

            Assert.True(program.WaitForExit(TimeSpan.FromSeconds(30)), "The program does not end.");
            Assert.Equal(0, program.ExitCode);
            Assert.True(ReadSave(folder.FullName)!.Number > save!.Number, "The program does not save when it is closed.");
            Assert.DoesNotContain("Error:", File.ReadAllText(Path.Combine(folder.FullName, "duskmere.log")));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Windows shows the file, the window the picture. After a change of the picture, the program's command "icon" writes the file anew.</summary>
    [Fact]
    public void Program_and_window_have_the_same_icon() =>
        Assert.Equal(IconFile.Encode(TitlePicture.WindowIcon), File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "../../../../game/duskmere.ico")));

    private static Process Start(string folder)
    {
        string path = Path.Combine(AppContext.BaseDirectory, "duskmere.dll");
        var start = new ProcessStartInfo("dotnet", [path, "--data", folder, "--size", "640x360"]);
        start.Environment["LANG"] = "en_US.UTF-8";          // a region in which the game does not ask for consent first
        start.Environment["LC_ALL"] = "en_US.UTF-8";
        return Process.Start(start)!;
    }

    /// <summary>Reads the flag that the save gets in the first frame that shows the base.</summary>
    private static bool HasBaseLanded(PreferencesFile? save) => save?.Entries.GetValueOrDefault(LocalStorage.SaveDataName)?.Contains("S.P.T.B.L&True") == true;

    private static PreferencesFile? ReadSave(string folder)
    {
        try
        {
            return PreferencesFile.Parse(File.ReadAllText(Path.Combine(folder, Preferences.CurrentName)));
        }
        catch (IOException)
        {
            return null;            // no save yet, or it is being replaced
        }
    }

    private static void WaitUntil(Process program, Func<bool> isReached)
    {
        var time = Stopwatch.StartNew();
        while (!isReached())
        {
            Assert.False(program.HasExited, "The program has ended.");
            if (time.Elapsed > TimeSpan.FromMinutes(2))
            {
                program.Kill();
                Assert.Fail("The first battle does not begin.");
            }
            Thread.Sleep(200);
        }
    }

    private static void Close(Process program)
    {
        if (OperatingSystem.IsWindows())
            program.CloseMainWindow();
        else
            Process.Start("kill", ["-TERM", program.Id.ToString()]).WaitForExit();
    }
}
