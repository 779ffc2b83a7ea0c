/// <summary>Coin or crystal that flies from a reward to its counter.</summary>
public sealed class FlyingCoin : Component
{
    private const int InBurst = 10, Scatter = 100;

    /// <param name="template">Template of one coin.</param>
    /// <param name="from">Start position on the screen.</param>
    /// <param name="target">Icon of the counter. The coins use the same picture.</param>
    /// <param name="parent">Parent of the coins.</param>
    /// <param name="duration">Seconds until the last coin has arrived.</param>
    public static void Burst(Template template, Vector3 from, Image target, SceneObject parent, float duration)
    {
        target.Area.Relayout();         // the position may have changed with the length of the number
        for (int i = 0; i < InBurst; i++)
        {
            SceneObject coin = template.Instantiate(from, Quaternion.Identity, parent);
            coin.Get<Image>()!.Picture = target.Picture;
            coin.Get<FlyingCoin>()!.Init(target.Transform.Position, duration * (1 - (0.03f * i)));       // the coins arrive one after another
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
