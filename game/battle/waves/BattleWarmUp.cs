/// <summary>Fills the pools and draws every model once behind the loading screen, to avoid stutter during the battle.</summary>
public sealed class BattleWarmUp : Visual
{
    private const int TemplatesPerFrame = 8;
    private const int Bullets = 80, TurretBullets = 30, Hits = 60, Misses = 30, HealthBars = 60, Blasts = 4;

    private static readonly Appearance s_fading = Appearance.Plain with { Opacity = 0.5f };
    private static readonly Stain s_unseen = new(1, default, default, SpriteShape.Glow);

    /// <summary>Explosion effects that every battle uses.</summary>
    public required IReadOnlyList<Template> Explosions { get; init; }

    /// <summary>Further templates that may appear, in addition to enemies.</summary>
    public required IReadOnlyList<Template> Props { get; init; }

    private Mesh[] _shown = [];

    private static IEnumerable<ShopTroops> EquippedTroops => ProgressManager.Instance.PrefabsProvider.Troops.Where(item => item.IsEquipped());

    /// <summary>Loads a few templates per frame, so that their models are built in parallel and the loading screen stays responsive.</summary>
    /// <param name="enemies">Enemies and enemy groups of this battle.</param>
    public Task Run(IEnumerable<Template> enemies)
    {
        var completion = new TaskCompletionSource();
        StartRoutine(WarmUpEach([.. enemies.Concat(Props).Concat(EquippedTroops.SelectMany(item => item.ShopData.PrefabsReferences)).Distinct()], completion));
        return completion.Task;
    }

    public override void Draw(IDrawList list)
    {
        for (int i = 0; i < _shown.Length; i++)
        {
            list.Add(_shown[i], Transform.RenderMatrix, Appearance.Plain);
            list.Add(_shown[i], Transform.RenderMatrix, s_fading);
        }
    }

    private IEnumerator<Wait> WarmUpEach(Template[] allTemplates, TaskCompletionSource completion)
    {
        try
        {
            FillPools();
            Game.Current.Visuals.AddStain(s_unseen, Transform.Position);
            foreach (Template[] templates in allTemplates.Chunk(TemplatesPerFrame))
            {
                Template[] all = [.. templates.SelectMany(TemplateReferences.Reachable).Distinct()];
                all.ForEach(template => template.Prepare());
                _shown = [.. all.SelectMany(template => MeshesOf(template.Sample)).Distinct()];
                yield return Wait.NextFrame;
            }
            GarbageCollection.Postpone();
        }
        finally
        {
            IsEnabled = false;
            completion.SetResult();
        }
    }

    private void FillPools()
    {
        Fill(AssetManager.Instance.unitHealthBar, HealthBars);
        foreach (Template blast in Explosions)
            Fill(blast, Blasts);
        foreach (TurretSlot slot in TurretSlot.Instances)
        {
            if (slot.GunInSlot()?.projectilePrefab is { } shot && shot.Sample.Get<Bullet>() is { } turretBullet)
            {
                Fill(shot, TurretBullets);
                Fill(turretBullet.impactVfxPrefab, Blasts);
            }
        }
        if (MainBuilding.Instance?.Object.GetInChildren<TroopsSpawner>() is { } spawner)
            EquippedTroops.ForEach(item => WarmUpTroops(spawner, item));
        if (MainGun.Instance?.projectilePrefab is not { } template)
            return;
        Bullet bullet = template.Sample.Get<Bullet>()!;
        Fill(template, Bullets);
        Fill(template.Sample.Get<ProjectileParticles>()?.Particles, Bullets);
        Fill(bullet.impactVfxPrefab, Hits);
        Fill(bullet.groundImpact, Misses);
    }

    private static void WarmUpTroops(TroopsSpawner spawner, ShopTroops item)
    {
        spawner.Load(item).Forget();
        Fill(spawner.SpawnEffect, Blasts);
        SceneObject troop = item.ItemByCurrentLevel(item.ShopData.PrefabsReferences)!.Sample;
        Fill(troop.Get<HealZone>()?.HealEffect, Blasts);
        if (troop.GetInChildren<MachineGunWeapon>(withInactive: true)?.Projectile is not { } shot)
            return;
        Fill(shot, TurretBullets);
        Fill(shot.Sample.Get<Bullet>()?.impactVfxPrefab, Blasts);
    }

    private static void Fill(Template? template, int count)
    {
        if (template is not null)
            ObjectPools.Fill(template, count);
    }

    private static IEnumerable<Mesh> MeshesOf(SceneObject sample) =>
        sample.AllInChildren<AppearanceVariants>(withInactive: true).SelectMany(variants => variants.Variants)
            .Concat(sample.AllInChildren<RigModel>(withInactive: true).Select(model => model.Rig))
            .SelectMany(rig => rig.Parts.ToArray()).Select(part => part.Shape.Mesh)
            .Concat(sample.AllInChildren<MeshModel>(withInactive: true).Select(model => model.Mesh));
}
