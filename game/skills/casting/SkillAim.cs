/// <summary>Aim of one skill: its button, its target and markers, and the slow motion. <see cref="Release"/> resets all of it.</summary>
public sealed class SkillAim(AbilityManager abilities, EquippedSkillButtonBase button, ShopSkill skill)
{
    private const string CastId = "SkillAim.CastId";

    private static readonly int s_castSkillId = TextHash.Of("SkillAim.CastSkillId");

    private readonly SkillIndicators _indicators = new(abilities.DefaultSpot);
    private CastingSkillArgs _castingArgs;

    public EquippedSkillButtonBase Button => button;
    public ShopSkill Skill => skill;

    /// <summary>True: the player chooses a turret, not a position on the ground.</summary>
    public bool AimsAtSlots => skill.CastType == SkillCastType.TurretSlot;

    /// <summary>Target below the markers.</summary>
    public CastingSkillArgs Target => _indicators.Complete(_castingArgs);

    /// <summary>Slows the game down and highlights the button.</summary>
    public void Start()
    {
        abilities.EnterInSlowmotion(s_castSkillId);
        button.CastingIndicator.Activate(CastId);
    }

    /// <summary>Asks the player for a target, and marks the area where it is allowed.</summary>
    /// <returns>False after an error, which is logged.</returns>
    public bool TryAskForTarget()
    {
        try
        {
            _castingArgs = SkillCast.SampleOf(skill).BeginCast();
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"Aiming {skill.ItemName}", exception);
            return false;
        }
        NotificationPanel.Instance?.ShowHint(AimsAtSlots ? "Choose a Weapon" : "Hold to aim, let go to use the skill");
        if (skill.CastType == SkillCastType.PositionInSquare)
            _indicators.ShowRect(_castingArgs.Rect);
        abilities.AimSfx?.Play();
        return true;
    }

    /// <summary>Moves the marker to the ground under a screen position.</summary>
    public void MoveTo(Vector2 screenPosition)
    {
        if (skill.CastType == SkillCastType.Line)
            _indicators.UpdateLine(screenPosition, _castingArgs);
        else if (!AimsAtSlots)
            _indicators.UpdateSpot(screenPosition, _castingArgs);
    }

    /// <summary>Returns whether a position is in the allowed area. If not, shakes the area's marker.</summary>
    public bool Allows(Vector3 position)
    {
        if (_indicators.Area is not { } area || area.Contains(position))
            return true;
        area.Alert();
        return false;
    }

    /// <summary>Plays the alert and removes the marker. The player can aim again.</summary>
    public void Reject()
    {
        AssetManager.Instance.CastingAlert.Play();
        ClearMarker();
    }

    public void ClearMarker() => _indicators.ClearIndicators();

    public void Release()
    {
        button.CastingIndicator.TryDeactivate(CastId);
        NotificationPanel.Instance?.HideHint();
        abilities.ExitSlowmotion(s_castSkillId);
        _indicators.Clear();
    }
}
