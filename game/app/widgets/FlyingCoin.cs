/// <summary>A coin or a crystal that jumps out of a reward and flies into its counter.</summary>
public sealed class FlyingCoin : Component
{
    private const int InBurst = 10, Scatter = 100;

    /// <param name="template">Of one of them.</param>
    /// <param name="from">A point of the screen.</param>
    /// <param name="target">The icon of the counter. They look like it.</param>
    /// <param name="parent">What they are drawn with.</param>
    /// <param name="duration">Seconds until the last one has arrived.</param>
    public static void Burst(Template template, Vector3 from, Image target, SceneObject parent, float duration)
    {
        target.Area.Relayout();         // a longer number has just pushed it aside
        for (int i = 0; i < InBurst; i++)
        {
            SceneObject coin = template.Instantiate(from, Quaternion.Identity, parent);
            coin.Get<Image>()!.Picture = target.Picture;
            coin.Get<FlyingCoin>()!.Init(target.Transform.Position, duration * (1 - (0.03f * i)));       // one after the other
        }
    }

    public void Init(Vector3 endPos, float duration)
    {
        RandomNumbers random = Game.Current.Random;
        var aside = new Vector3(random.Range(-Scatter, Scatter), random.Range(-Scatter, Scatter), 0);
        Transform.LocalScale = Vector3.Zero;
        this.TweenScale(1, duration / 2).Eased(Ease.OutBack).OnRealTime();
        this.TweenLocalPosition(Transform.LocalPosition + aside, duration / 2).Eased(Ease.OutCubic).OnRealTime()
            .Then(() => this.TweenPosition(endPos, duration / 2).Eased(Ease.InQuad).OnRealTime().Then(() => Object.Destroy()));
    }
}
