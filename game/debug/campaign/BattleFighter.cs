/// <summary>Plays one battle through pointer and keys, as fast and as exactly as an ordinary person.</summary>
public sealed class BattleFighter(HeadlessGame game, RandomNumbers chance)
{
    private const float CrowdRadius = 9, BaseRange = 25, LongestBattle = 400;

    /// <summary>Seconds in which the pointer covers most of the way to its target. So it trails behind a fast enemy, and needs a moment to reach another one.</summary>
    private const float HandDelay = 0.25f;

    /// <summary>Distance by which the pointer misses the middle of an enemy, and of a crowd.</summary>
    private const float AimError = 1.5f, CastError = 3;

    /// <summary>Seconds between two looks at the buttons, and from the press of a key to the click on the field.</summary>
    private const float LookInterval = 3, CastTime = 0.7f;

    private const int Crowd = 5, BaseSkillsFrom = 6;

    /// <summary>False: does not use the main gun.</summary>
    public bool Shoots { get; init; } = true;

    /// <summary>False: uses no skills, turret skills or squads.</summary>
    public bool Casts { get; init; } = true;

    /// <summary>True: uses skills for mana before those of turrets, and in turn: saves mana for the next one. So it gets something from all that was bought.</summary>
    public bool PrefersMana { get; init; }

    private Enemy? _target;
    private Vector3 _aim, _error;
    private double _lastAim, _nextLook;
    private bool _isHolding;
    private int _squadsFielded, _manaSkillsUsed;

    private static Key[] SkillKeys => [Key.D1, Key.D2, Key.D3];

    private static Key[] TroopKeys => [Key.E, Key.R, Key.T];

    private double Now => game.Clock.RealNow;

    /// <summary>Plays one frame, or several while a skill is cast.</summary>
    public void Play()
    {
        if (!MainBuilding.Instance.Exists())
        {
            LetGo();
            game.RunFrames();
            return;
        }
        if (Now >= _nextLook)
        {
            _nextLook = Now + LookInterval;
            _error = new Vector3(chance.Range(-1, 1), 0, chance.Range(-1, 1));
            if (Casts && (FieldSquad() || UseSkill()))
                return;
        }
        if (Shoots)
            Shoot();
        game.RunFrames();
    }

    /// <summary>Plays until the battle is over, or for 400 seconds.</summary>
    public BattleWatcher PlayToEnd()
    {
        var watcher = new BattleWatcher(game);
        while (!Battles.IsOver && watcher.Seconds < LongestBattle)
        {
            Play();
            watcher.Update();
        }
        return watcher;
    }

    public void LetGo()
    {
        if (_isHolding)
            game.Pointers.Release();
        _isHolding = false;
    }

    private static bool IsUsable(EquippedSkillButtonBase button) =>
        button.ShopItemData is not null && !button.InteractionsDisabler.IsActive && !button.InteractionsDisablerWhileSkillActive.IsActive;

    /// <summary>Holds the pointer on the enemy closest to the base, or on an enemy base if no enemy is near.</summary>
    private void Shoot()
    {
        Vector3 home = MainBuilding.Instance!.Position;
        if (!_target.Exists() || !_target.IsAlive)
            _target = EnemyManager.Instance!.ClosestEnemy(home, EnemyBase.Instances.Count > 0 ? BaseRange : float.MaxValue);
        Vector3? aim = _target?.Position ?? EnemyBase.Closest(home)?.Position;
        if (aim is null)
        {
            LetGo();
            return;
        }
        // The press must not hit a button. Afterwards the pointer can be dragged anywhere.
        _aim = _isHolding ? Vector3.Lerp(aim.Value + (_error * AimError), _aim, MathF.Exp((float)(_lastAim - Now) / HandDelay)) : ScreenManager.Instance!.MidCenter();
        _lastAim = Now;
        game.Pointers.Move(Camera.Main!.ToScreen(_aim));
        if (!_isHolding)
            game.Pointers.Press();
        _isHolding = true;
    }

    /// <summary>Fields the squads in turn, and waits until there is enough energy for the next one.</summary>
    private bool FieldSquad()
    {
        if (EnemyManager.Instance!.GetActiveCount() < Crowd || TroopsSlotsUI.Instance is not { } bar)
            return false;
        int[] filled = [.. Enumerable.Range(0, bar.Slots.Count).Where(i => bar.Slots[i].ShopItemData is not null)];
        if (filled.Length == 0)
            return false;
        int slot = filled[_squadsFielded % filled.Length];
        if (!IsUsable(bar.Slots[slot]))
            return false;
        _squadsFielded++;
        game.Keyboard.Tap(TroopKeys[slot]);
        game.RunFrames();
        return true;
    }

    /// <summary>Uses the skill of a turret or one that costs mana, at the densest group of enemies.</summary>
    private bool UseSkill()
    {
        (Enemy? middle, int count) = FindCrowd();
        if (middle is null || count < Crowd)
            return false;
        return PrefersMana ? UseManaSkill(middle, count) || UseTurretSkill(middle) : UseTurretSkill(middle) || UseManaSkill(middle, count);
    }

    private bool UseTurretSkill(Enemy middle)
    {
        foreach (TurretSlot slot in TurretSlot.Instances)
        {
            if (slot.GunInSlot() is { } gun && gun.Exists() && gun.SkillReady() && Vector3.Distance(gun.Position, middle.Position) < gun.CurrentShootRadius * 1.3f)
            {
                Cast(Key.F1 + slot.SlotID(), middle.Position);
                return true;
            }
        }
        return false;
    }

    private bool UseManaSkill(Enemy middle, int count)
    {
        if (SkillsSlotsUI.Instance is not { } bar || count < BaseSkillsFrom)
            return false;
        int first = PrefersMana ? _manaSkillsUsed : 0;
        for (int turn = 0; turn < bar.Slots.Count; turn++)
        {
            int i = (first + turn) % bar.Slots.Count;
            if (bar.Slots[i].ShopItemData is not ShopSkill skill)
                continue;
            if (PrefersMana && !AbilityManager.HasManaFor(skill))
                return false;
            if (!IsUsable(bar.Slots[i]))
                continue;
            _manaSkillsUsed = i + 1;
            switch (skill.CastType)
            {
                case SkillCastType.TurretSlot:
                    if (FindDamagedTurret() is not { } damaged)
                        continue;
                    LetGo();
                    game.Keyboard.Tap(SkillKeys[i]);
                    game.Run(CastTime);
                    game.Keyboard.Tap(Key.F1 + damaged.SlotID());
                    game.RunFrames(2);
                    StopAiming();
                    return true;
                case SkillCastType.PositionInSquare:
                    Cast(SkillKeys[i], null, isShield: skill.ShopData.PrefabsReferences[0].Sample.Get<Skill_MobileShield>() is not null);
                    return true;
                default:
                    Cast(SkillKeys[i], (PrefersMana ? FindStrongGroup() : middle).Position);
                    return true;
            }
        }
        return false;
    }

    /// <param name="key">Key of the skill.</param>
    /// <param name="at">Position on the ground. Null: a place in the marked area.</param>
    /// <param name="isShield">True: the place in the area that is closest to the base. False: to the enemies.</param>
    private void Cast(Key key, Vector3? at, bool isShield = false)
    {
        LetGo();
        game.Keyboard.Tap(key);
        game.Run(CastTime);
        if (AbilityManager.Instance is not { SlotsBlocker.IsActive: true })
            return;                 // it needs no aim, or the scene has changed
        game.Pointers.Move(Camera.Main!.ToScreen(at + (_error * CastError) ?? FindPlaceInArea(isShield)));
        game.RunFrames();
        game.Pointers.Press();
        game.RunFrames(4);
        game.Pointers.Release();
        game.RunFrames(2);
        StopAiming();
    }

    /// <summary>Cancels an aim without a valid target, which would keep the game in slow motion.</summary>
    private void StopAiming()
    {
        if (AbilityManager.Instance is { SlotsBlocker.IsActive: true })
            game.Keyboard.Tap(Key.Escape);
        game.RunFrames();
    }

    private static Vector3 FindPlaceInArea(bool isNearBase)
    {
        const int Steps = 18;
        Vector3 home = MainBuilding.Instance!.Position, middle = ScreenManager.Instance!.MidCenter();
        RectPointer? area = Game.Current.Scenes.Active.AllInChildren<RectPointer>().FirstOrDefault();
        for (int i = 1; i <= Steps; i++)
        {
            Vector3 place = Vector3.Lerp(home, middle, (isNearBase ? i : Steps + 1 - i) / 20f);
            if (area?.Contains(place) == true)
                return place;
        }
        return middle;
    }

    private static TurretSlot? FindDamagedTurret() => TurretSlot.Instances
        .Where(slot => slot.GunInSlot() is { } gun && gun.Exists() && gun.CurrentHealth < gun.MaxHealth * 0.6f)
        .MinBy(slot => slot.GunInSlot()!.CurrentHealth);

    /// <summary>Returns the middle of the visible group with the most health.</summary>
    private static Enemy FindStrongGroup()
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        return enemies.Where(enemy => ScreenManager.Instance!.IsOnScreen(enemy.Position))
            .MaxBy(enemy => enemies.Sum(other => Vector3.DistanceSquared(enemy.Position, other.Position) < CrowdRadius * CrowdRadius ? other.Stats.Health : 0))!;
    }

    private static (Enemy? Middle, int Count) FindCrowd()
    {
        IReadOnlyList<Enemy> enemies = EnemyManager.Instance!.ActiveEnemies;
        (Enemy? middle, int most) = (null, 0);
        foreach (Enemy enemy in enemies)
        {
            if (!ScreenManager.Instance!.IsOnScreen(enemy.Position))
                continue;
            int count = enemy.Stats.isBoss ? Crowd : 0;
            foreach (Enemy other in enemies)
            {
                if (Vector3.DistanceSquared(enemy.Position, other.Position) < CrowdRadius * CrowdRadius)
                    count++;
            }
            if (count > most)
                (middle, most) = (enemy, count);
        }
        return (middle, most);
    }
}
