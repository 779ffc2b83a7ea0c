/// <summary>Two rows of buttons with one button per group of models. The first row selects the group's first camera, the second row the second one.</summary>
public sealed class PreviewSceneSwithCameras : Component
{
    /// <summary>Groups of models, each with at least two cameras.</summary>
    public required IReadOnlyList<SceneObject> _camerasHolders { get; init; }

    public required SceneObject _holder1 { get; init; }
    public required SceneObject _holder2 { get; init; }

    private List<List<Camera>> _cameras = [];

    protected override void OnCreated()
    {
        _cameras = [.. _camerasHolders.Select(holder => holder.AllInChildren<Camera>(withInactive: true))];
        BuildRow(_holder1, 0);
        BuildRow(_holder2, 1);
    }

    private void BuildRow(SceneObject row, int camera)
    {
        row.RemoveAllChildren();
        for (int i = 0; i < _cameras.Count; i++)
        {
            SceneObject chosen = _cameras[i][camera].Object;
            row.Button($"{_camerasHolders[i].Name} {camera + 1}", () =>
            {
                DisableAllCameras();
                chosen.SetActive(true);
            }, ButtonStyle.Secondary).Sized(300, 72);
        }
    }

    private void DisableAllCameras()
    {
        foreach (Camera camera in _cameras.SelectMany(static group => group))
            camera.Object.SetActive(false);
    }
}
