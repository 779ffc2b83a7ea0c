/// <summary>Upper part of a turret's panel: name, picture, and one page each for the turret and its skill.</summary>
public sealed class TurretInfo : Component
{
    public required Label nameText { get; init; }
    public required Label levelText { get; init; }
    public required Image TurretImage { get; init; }

    /// <summary>Page with description, damage and health.</summary>
    public required SceneObject turretInfo { get; init; }

    public required Label turretDescriptionText { get; init; }
    public required StatDisplay damageDisplay { get; init; }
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

    /// <summary>Adds the title bar, the picture and both pages to a panel. Leaves 150 units at the bottom for buttons.</summary>
    public static TurretInfo Build(SceneObject panel, Action close)
    {
        Label name = panel.TitleBar("", close);
        Image frame = panel.Panel(Theme.Inset).Wide(Side.Top, 112, 300, PanelWidgets.Pad, PanelWidgets.Pad);
        SceneObject turret = AddPage(panel, "Turret"), skill = AddPage(panel, "Skill").Hidden();
        Label skillName = skill.Label("", Theme.Strong).Wide(Side.Top, 4, 34);
        Stack stats = AddStats(turret), skillStats = AddStats(skill);
        return panel.Add(new TurretInfo
        {
            nameText = name,
            TurretImage = frame.Group("Picture").Fill(0, 8, 0, 8).Add(new Image()),
            levelText = frame.Label("", Theme.Strong with { Color = Theme.TextSoft }).At(Side.TopLeft, 22, 14, 300, 40),
            turretInfo = turret,
            turretDescriptionText = AddDescription(turret, top: 0),
            damageDisplay = stats.StatRow(Icons.Damage, "Damage"),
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
    public void Show(ShopWeapon form, int level, bool withNextLevel)
    {
        int next = withNextLevel ? level + 1 : level;
        nameText.Text = form.ItemName;
        TurretImage.Picture = form.GunSprite;
        turretDescriptionText.Text = form.WeaponDescription(level);
        damageDisplay.SetValues(form.WeaponDamage(level), form.WeaponDamage(next));
        damageDisplay.NameText.Text = ItemText.DamageName(form.WeaponDamage(level) * form.HitsPerSecond);
        if (form.HitsPerShot > 1)
            damageDisplay.AddStatAbbreviation($" × {form.HitsPerShot}", withBonus: false);
        healthDisplay.SetValues(form.WeaponHealth(level), form.WeaponHealth(next));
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
        panel.Group(name).Wide(Side.Top, 424, 250, PanelWidgets.Pad, PanelWidgets.Pad);

    private static Stack AddStats(SceneObject page) => page.Column(8).Wide(Side.Bottom, 0, 128);

    private static Label AddDescription(SceneObject page, float top)
    {
        Label text = page.Label("", Theme.Body).Wide(Side.Top, top, 110 - top);
        text.Wraps = true;
        return text;
    }

    private void ShowPage(bool isSkill)
    {
        turretInfo.SetActive(!isSkill);
        infoButton.Object.SetActive(!isSkill);
        skillInfo.SetActive(isSkill);
        backButton.Object.SetActive(isSkill);
    }
}
