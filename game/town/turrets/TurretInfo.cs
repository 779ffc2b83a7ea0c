/// <summary>Upper part of a turret's panel: name, picture, and one page each for the turret and its skill.</summary>
public sealed class TurretInfo : Component
{
    public required Label nameText { get; init; }
    public required Label levelText { get; init; }
    public required Image TurretImage { get; init; }

    /// <summary>Page with description and stats.</summary>
    public required SceneObject turretInfo { get; init; }

    public required Label turretDescriptionText { get; init; }
    public required StatDisplay damageDisplay { get; init; }
    public required StatDisplay DamagePerSecond { get; init; }
    public required StatDisplay healthDisplay { get; init; }

    /// <summary>Page of the turret's skill.</summary>
    public required SceneObject skillInfo { get; init; }

    public required Label skillNameText { get; init; }
    public required Label skillDescriptionText { get; init; }
    public required StatDisplay cooldownDisplay { get; init; }
    public required StatDisplay manaCostDisplay { get; init; }

    /// <summary>Opens the skill's page.</summary>
    public required Button infoButton { get; init; }

    /// <summary>Returns from the skill's page.</summary>
    public required Button backButton { get; init; }

    /// <summary>Adds the title bar, the picture and both pages to a panel. Leaves room for a row of buttons at the bottom.</summary>
    public static TurretInfo Build(SceneObject panel, Action close)
    {
        Label name = panel.TitleBar("", close);
        Image frame = panel.Panel(Theme.Inset).Wide(Side.Top, 112, 254, PanelWidgets.Pad, PanelWidgets.Pad);
        SceneObject turret = AddPage(panel, "Turret"), skill = AddPage(panel, "Skill").Hidden();
        Label skillName = skill.Label("", Theme.Strong).Wide(Side.Top, 4, 34);
        Stack stats = AddStats(turret, rows: 3), skillStats = AddStats(skill, rows: 2);
        return panel.Add(new TurretInfo
        {
            nameText = name,
            TurretImage = frame.Group("Picture").Fill(0, 8, 0, 8).Add(new Image()),
            levelText = frame.Label("", Theme.Strong with { Color = Theme.TextSoft }).At(Side.TopLeft, 22, 14, 300, 40),
            turretInfo = turret,
            turretDescriptionText = AddDescription(turret, top: 0),
            damageDisplay = stats.StatRow(Icons.Damage, ItemText.DamagePerHit),
            DamagePerSecond = stats.StatRow(Icons.Damage, ItemText.DamagePerSecond),
            healthDisplay = stats.StatRow(Icons.Armor, "Health"),
            skillInfo = skill,
            skillNameText = skillName,
            skillDescriptionText = AddDescription(skill, top: 36),
            cooldownDisplay = skillStats.StatRow(Icons.Clock, "Cooldown"),
            manaCostDisplay = skillStats.StatRow(Icons.Mana, "Mana"),
            infoButton = frame.Button(Icons.Info).Named("Info").At(Side.TopRight, 16, 16, 60, 60),
            backButton = frame.Button(Icons.Back).Named("Back").At(Side.TopRight, 16, 16, 60, 60).Hidden(),
        });
    }

    /// <summary>Shows one form of a turret.</summary>
    /// <param name="form">Turret or one of its evolutions.</param>
    /// <param name="level">Level to show.</param>
    /// <param name="withNextLevel">True: shows the gain of the next level.</param>
    /// <param name="present">Form whose stats are shown in brackets, for comparison.</param>
    public void Show(ShopWeapon form, int level, bool withNextLevel, ShopWeapon? present = null)
    {
        int next = withNextLevel ? level + 1 : level;
        if (present is not null)
        {
            ShowStats(present, level, level);
            foreach (StatDisplay stat in new[] { damageDisplay, DamagePerSecond, healthDisplay })
                stat.NameText.Text = $"{stat.Object.Name} (now {ItemText.Yellow(stat.valueText.Text)})";
        }
        ShowStats(form, level, next);
        nameText.Text = form.ItemName;
        TurretImage.Picture = form.GunSprite;
        turretDescriptionText.Text = form.WeaponDescription(level);
        skillNameText.Text = form.SkillName;
        skillDescriptionText.Text = form.SkillDescription(level);
        cooldownDisplay.SetValue(form.SkillCooldown);
        cooldownDisplay.AddStatAbbreviation(" s", withBonus: false);
        manaCostDisplay.SetValues(form.ManaCost(level), form.ManaCost(next));
        manaCostDisplay.Object.SetActive(form.ManaCost(next) > 0);
    }

    protected override void OnCreated()
    {
        infoButton.Clicked += () => ShowPage(isSkill: true);
        backButton.Clicked += () => ShowPage(isSkill: false);
    }

    protected override void OnShown() => ShowPage(isSkill: false);

    private static SceneObject AddPage(SceneObject panel, string name) =>
        panel.Group(name).Wide(Side.Top, 378, 300, PanelWidgets.Pad, PanelWidgets.Pad);

    private static Stack AddStats(SceneObject page, int rows) => page.Column(8).Wide(Side.Bottom, 0, (rows * 68) - 8);

    private static Label AddDescription(SceneObject page, float top)
    {
        Label text = page.Label("", Theme.Body).Wide(Side.Top, top, 104 - top);
        text.Wraps = true;
        return text;
    }

    private void ShowStats(ShopWeapon form, int level, int next)
    {
        damageDisplay.SetValues(form.WeaponDamage(level), form.WeaponDamage(next));
        if (form.HitsPerShot > 1)
            damageDisplay.AddStatAbbreviation($" × {form.HitsPerShot}", withBonus: false);
        DamagePerSecond.SetValues(MathF.Round(form.DamagePerSecond(level)), MathF.Round(form.DamagePerSecond(next)));
        healthDisplay.SetValues(form.WeaponHealth(level), form.WeaponHealth(next));
    }

    private void ShowPage(bool isSkill)
    {
        turretInfo.SetActive(!isSkill);
        infoButton.Object.SetActive(!isSkill);
        skillInfo.SetActive(isSkill);
        backButton.Object.SetActive(isSkill);
    }
}
