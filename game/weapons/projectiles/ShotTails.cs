/// <summary>Smoke does not vanish with the shot that has made it.</summary>
public static class ShotTails
{
    /// <summary>Before a shot is destroyed: its body goes at once, what it has left in the air fades by itself.</summary>
    /// <param name="look">The child of the shot that carries its <see cref="Particles"/>, and its body below.</param>
    public static void LeaveTail(this SceneObject look)
    {
        if (look.Get<Particles>() is not { } tail)
            return;
        look.SetParent(null);
        foreach (SceneObject child in look.Children)
            child.SetActive(false);
        foreach (Visual visual in look.All<Visual>())
            visual.IsEnabled = visual == tail;
        tail.Stop();
        tail.DestroysObject = true;
    }
}
