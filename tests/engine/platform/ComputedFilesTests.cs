namespace Tests;

public sealed class ComputedFilesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("computed").FullName;

    public ComputedFilesTests() => ComputedFiles.Current = new ComputedFiles(_folder);

    public void Dispose()
    {
        ComputedFiles.Current = null;
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>The model is a box on a larger box, so its lower corners are darker.</summary>
    [Fact]
    public void Shading_of_a_model_comes_from_a_file_unless_that_is_damaged()
    {
        Vertex[] computed = Build();
        string file = Assert.Single(Directory.GetFiles(_folder));
        byte[] light = File.ReadAllBytes(file);
        Assert.True(light[..^8].Min() < 230 && light[..^8].Max() == 255, $"{light.Min()} to {light.Max()}");

        foreach (byte[] damaged in new[] { light[1..], new byte[light.Length], [.. light[..9], (byte)(light[9] ^ 1), .. light[10..]] })
        {
            File.WriteAllBytes(file, damaged);
            Assert.Equal(computed, Build());
            Assert.Equal(light, File.ReadAllBytes(file));
        }
        ComputedFiles.Current!.Add(Path.GetFileName(file), new byte[light.Length - 8]);
        Assert.All(Build(), vertex => Assert.Equal((0, 0, 0), (vertex.R, vertex.G, vertex.B)));
    }

    [Fact]
    public void Files_of_other_builds_and_large_ones_that_were_not_used_lately_are_deleted_when_there_are_too_many()
    {
        string small = ComputedFiles.KeyOf("small"), ground = ComputedFiles.KeyOf("ground"), oldGround = ComputedFiles.KeyOf("old ground");
        ComputedFiles.Current!.Add(ground, new byte[201 << 20]);
        foreach ((string name, long size) in new[] { ("of another build", 1L << 10), (small, 1L << 10), (oldGround, 200L << 20) })
        {
            using FileStream file = File.Create(Path.Combine(_folder, name));
            file.SetLength(size);
        }
        DateTime now = TimeProvider.System.GetUtcNow().UtcDateTime;
        foreach ((string name, int minutes) in new[] { (small, 3), (ground, 2), (oldGround, 1) })
            File.SetLastAccessTimeUtc(Path.Combine(_folder, name), now.AddMinutes(-minutes));
        ComputedFiles.Get(ground, 201 << 20, () => throw new InvalidOperationException("It is not found."));
        _ = new ComputedFiles(_folder);
        Assert.True(SpinWait.SpinUntil(() => Directory.GetFiles(_folder).Length < 3, TimeSpan.FromSeconds(10)));
        Assert.Equal(new[] { ground, small }.Order(), Directory.GetFiles(_folder).Select(Path.GetFileName).Order());
    }

    private static Vertex[] Build() => new Shape(0xFFFFFF, 30, solid =>
    {
        solid.Box(0, 0, 0, 4, 1, 4);
        solid.Box(0, 1, 0, 1, 1, 1);
    }).Alone().Data.Far.Vertices;
}
