public sealed class EmptyScene : DeveloperScene
{
    protected override void Build(Scene scene)
    {
    }
}
