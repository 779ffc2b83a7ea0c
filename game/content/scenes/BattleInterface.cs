/// <summary>What lies over the battlefield: bars, buttons, and the panel at the end.</summary>
public static class BattleInterface
{
    public static void Build(SceneObject o)
    {
        o.Add(new Canvas());
        o.Part("Health bars").Fill().Add(new HealthBarLayer());
        o.Part("Resources").Fill();
        Notices.Build(o.Part("Notices").Fill());
        SceneObject end = o.Part("End").Fill();
        EndGamePanel.Build(end);
        end.SetActive(false);
    }
}
